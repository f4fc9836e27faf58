/*
 * Renders a gallery of the kit's buttons, pills, title bars, headers, loaders and popovers,
 * grouped under named samples. Nearly everything is fixed markup: the props written here are the
 * whole input, and a prop left out shows what the component does by default. The one moving part
 * is the full-screen loader, which a press in the loader sample switches on and a timer switches
 * off again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomActionButtonComponent } from '../buttons/BottomActionButtonComponent';
import { Button } from '../buttons/Button';
import { PillButton } from '../buttons/PillButton';
import { Popover, PopoverComponent } from '../dialogs/Popover';
import { Container } from '../layout/Container';
import { Header } from '../layout/Header';
import { TitleBarComponent } from '../layout/TitleBarComponent';
import { FullScreenLoaderComponent, Indicator } from '../loading/Indicator';
import { Icon } from '../pictures/icons';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { Sample, Trials, Try } from './Sample';

export function ButtonsSection() {
  // Written by `work` and read by the loader at the end of the tree. The inline `Indicator`
  // doesn't depend on it: its `isActive` is fixed, so it stays active whether or not the loader is
  // shown.
  const [isBusy, setBusy] = useState(false);
  // Stands in for a slow task, with nothing to await and no result. A press shows the loader at
  // once, and the callback takes it away.
  const work = () => {
    setBusy(true);
    // No button closes the loader from this component, so this callback is what ends the busy
    // state, 2000 ms after the press. Without it `isBusy` would stay true until the section is
    // mounted anew.
    setTimeout(() => setBusy(false), 2000);
  };
  // The loader is a sibling of the samples and not a child of the one that starts it, so that
  // sample's row layout and box sizes don't apply to it.
  return (
    <>
      <Sample name="BottomActionButtonComponent: enabled, grey, disabled">
        <View style={styles.gaps}>
          <BottomActionButtonComponent />
          <BottomActionButtonComponent isGrey />
          <BottomActionButtonComponent isEnable={false} text="در حال ارسال" />
        </View>
      </Sample>
      <Sample name="Button: StoreAndContinue, MenuButton">
        <View style={styles.menu}>
          <Button.MenuButton text="آگهی‌های من" icon="angle-left" />
          <Button.MenuButton text="خروج از حساب" icon="angle-left" color={colors.darkRed} />
        </View>
        <View style={styles.box}>
          <Button.StoreAndContinue>
            <Text.Normal color={colors.white}>تایید</Text.Normal>
          </Button.StoreAndContinue>
        </View>
      </Sample>
      <Sample name="PillButton" isRow>
        <PillButton label="ثبت نام مشاور" width={150} />
        <PillButton label="ثبت آژانس املاک" width={150} color={colors.green} />
      </Sample>
      <Sample name="Button: BadgeButton, IconButton, FAB" isRow>
        <Button.BadgeButton text="فیلترها" icon="filter" color={colors.white} style={styles.badge} />
        <Button.IconButton />
        <Button.IconButton iconName="share" color={colors.blue} aria-label="اشتراک گذاری" />
        <View style={styles.corner}>
          <Button.FAB bottom={0} left={0} aria-label="موقعیت من">
            <Icon.FAB name="navigation-arrow" color={colors.blue} />
          </Button.FAB>
        </View>
      </Sample>
      <Sample name="TitleBarComponent">
        <TitleBarComponent titleText="مشخصات ملک" />
        <TitleBarComponent titleText="ثبت نام" iconName="cancel" iconPlace="left" />
      </Sample>
      <Sample name="Header, Container.Nav, Container.Label">
        <Header text="گزارش تخلف" />
        <Container.Nav style={styles.nav}>
          <Text.Normal fontWeight="bold">جستجوی ملک</Text.Normal>
        </Container.Nav>
        <Container.Label>
          <Text.Small>متراژ</Text.Small>
          <Text.Small color={colors.blue}>120 متر</Text.Small>
        </Container.Label>
      </Sample>
      <Sample name="Indicator, FullScreenLoaderComponent">
        <View style={styles.busy}>
          <Indicator isActive />
        </View>
        <Trials>
          <Try name="FullScreenLoaderComponent" onPress={work} />
        </Trials>
      </Sample>
      <Sample name="PopoverComponent, Popover">
        <View style={styles.hints}>
          <PopoverComponent
            text="محل ملک را روی نقشه مشخص کنید"
            textSize={12}
            textColor={colors.white}
            popoverBackgroundColor={colors.purple}
            trienglePos="bottomCenter"
            top={0}
            right={20}
          />
          <Popover
            text="مشاوران این محدوده"
            textSize={12}
            textColor={colors.white}
            popoverBackgroundColor={colors.blue}
            trienglePos="topRight"
            top={60}
            right={20}
          />
        </View>
      </Sample>
      <FullScreenLoaderComponent isVisible={isBusy} text="لطفا منتظر بمانید" />
    </>
  );
}

/**
 * Some of these sizes make room for children that are placed by offsets. `corner` is a 60 by 60
 * box for the button with `bottom` and `left` 0, and `hints` is 120 high because its two popovers
 * start at `top` 0 and 60. A lower `hints` would leave the second one less room before the next
 * sample.
 */
const styles = StyleSheet.create({
  gaps: { gap: 8 },
  menu: { marginHorizontal: 20 },
  box: { marginTop: 12, marginHorizontal: 20 },
  badge: { backgroundColor: colors.blue },
  corner: { width: 60, height: 60 },
  nav: { marginVertical: 12 },
  busy: { height: 140 },
  hints: { height: 120 },
});
