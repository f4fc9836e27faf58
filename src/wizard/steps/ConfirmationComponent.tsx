/*
 * Tells the user that the home is stored and offers the ways on: the packages for an upgrade, the
 * user's own list, or back. The id of the home is read from the store once, at the first render,
 * and the upgrade keeps using it. The own list depends on whether the user has an agent.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { shownAdvertisement } from '../../advertisement/reducer';
import { requestLoadAgentAdvertisements } from '../../agent/requests';
import { createNavigationGoBack, createNavigationReset } from '../../core/navigation/actions';
import { type Thunk, useAppStore } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { ScrollView } from '../../kit/lists/ScrollView';
import { ImageCatalogue } from '../../kit/pictures/images';
import { DoneHead } from '../../kit/steps/DoneHead';
import { StepBar } from '../../kit/steps/StepBar';
import { StepScreen } from '../../kit/steps/StepScreen';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { paymentNavigateByType } from '../../payment/actions';

/**
 * Replaces the stack instead of adding to it, so going back from the list leads to Home and not to
 * the confirmation. The index 1 opens the second of the two screens.
 */
const openOwnAdvertisements = (): Thunk => (dispatch, getState) => {
  // Without a signed-in user this is undefined, and the path is that of a user without an agent.
  const agent = getState().auth.user?.agent;
  // Only the agent's list is requested here. The request isn't awaited, so the list may open
  // before its answer arrives.
  if (agent) dispatch(requestLoadAgentAdvertisements(agent.id));
  dispatch(createNavigationReset(['Home', agent ? 'AgentAdvertisementsList' : 'MyAdvertisements'], 1));
};

/** The end of the wizard: the home is stored and waits for its review. */
export default function ConfirmationComponent() {
  // The store itself is used instead of a selector, so later changes of the state don't render
  // this screen again.
  const { dispatch, getState } = useAppStore();
  // A link or a notification may put another home on show later.
  const [id] = useState(() => shownAdvertisement(getState())?.id);
  // Serves both the cross and the main page button. It closes one screen, so it reaches Home only
  // when Home lies directly below.
  const goBack = () => dispatch(createNavigationGoBack());
  // If no home was on show at the first render, the id is undefined and a press does nothing.
  const upgrade = () => id && dispatch(paymentNavigateByType('advertisement', id, 'Packages'));

  return (
    <StepScreen bar={<StepBar isFloating title="ثبت آگهی" onClose={goBack} />}>
      <ScrollView contentContainerStyle={styles.page}>
        <DoneHead
          text="آگهی شما با موفقیت در سیستم ثبت گردید"
          note="آگهی های ویژه و طلایی حداکثر طی ۲ ساعت کاری و آگهی های عادی حداکثر طی ۸ ساعت کاری توسط کارشناس مربوطه مورد بررسی و تایید قرار خواهد گرفت و وضعیت آگهی به شما اطلاع داده خواهد شد"
        />
        <View style={styles.offer}>
          <Touchable onPress={upgrade} style={styles.upgrade}>
            <Image aria-hidden source={ImageCatalogue.medal} resizeMode="contain" style={styles.medal} />
            <PersianTextMediumComponent style={styles.upgradeText}>ارتقاء آگهی</PersianTextMediumComponent>
          </Touchable>
          <PersianTextRegularComponent style={styles.note}>
            آگهی های ویژه و طلایی در اولویت بالاتری در نتایج جستجو قرار می گیرند و شانس دیده شدن بیشتری دارند
          </PersianTextRegularComponent>
        </View>
      </ScrollView>
      <View style={styles.ways}>
        <Touchable onPress={goBack} style={styles.way}>
          <PersianTextMediumComponent style={styles.wayText}>صفحه اصلی</PersianTextMediumComponent>
        </Touchable>
        <View style={styles.divider} />
        <Touchable onPress={() => dispatch(openOwnAdvertisements())} style={styles.way}>
          <PersianTextMediumComponent style={styles.wayText}>آگهی های من</PersianTextMediumComponent>
        </Touchable>
      </View>
    </StepScreen>
  );
}

/**
 * Without `as const` the values would widen to string, which the style types don't accept once
 * they are spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The page grows to the full height so that the offer can fill and centre in what the head leaves.
 * The upgrade button's radius of 23 is half its height of 46, which makes its ends round.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  note: { fontSize: 12, lineHeight: 21, textAlign: 'center', color: colors.dark },
  offer: { ...centred, flex: 1, gap: 12, paddingHorizontal: 32, paddingVertical: 16 },
  upgrade: {
    ...centred,
    width: 200,
    height: 46,
    flexDirection: 'row-reverse',
    gap: 8,
    borderWidth: 1,
    borderColor: colors.orange,
    borderRadius: 23,
  },
  medal: { width: 24, height: 24 },
  upgradeText: { fontSize: 14, color: colors.orange },
  ways: { height: 50, flexDirection: 'row-reverse', borderTopWidth: 1, borderTopColor: colors.lightGray },
  way: { ...centred, flex: 1 },
  divider: { width: 1, marginVertical: 12, backgroundColor: colors.lightGray },
  wayText: { fontSize: 14, color: colors.blue },
});
