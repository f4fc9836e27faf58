/*
 * Shows the kit's texts, its palette and its icons. The text samples repeat one line in each font
 * and size, so that they can be compared directly. The colours and the last group of icons are
 * generated from `colors` and `IconGlyphMap`, so a new entry there appears here by itself.
 */
import { StyleSheet, View } from 'react-native';
import { IconGlyphMap } from '../pictures/glyphs';
import { Icon, IconComponent, type IconName } from '../pictures/icons';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../text/PersianText';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { Sample } from './Sample';

/**
 * Mixes a Persian digit with Latin ones, so a sample shows how its font draws both.
 */
const line = 'آپارتمان ۳ خوابه، 120 متر';

export function TextsSection() {
  // `Object.keys` is typed as `string[]`, hence the cast to `IconName[]` for the `name` prop.
  return (
    <>
      <Sample name="PersianTextRegularComponent, PersianTextMediumComponent" isRow>
        <PersianTextRegularComponent>{line}</PersianTextRegularComponent>
        <PersianTextMediumComponent>{line}</PersianTextMediumComponent>
      </Sample>
      <Sample name="Text: ExtraSmall, Small, Normal, Large" isRow>
        <Text.ExtraSmall>{line}</Text.ExtraSmall>
        <Text.Small>{line}</Text.Small>
        <Text.Normal fontWeight="bold">{line}</Text.Normal>
        <Text.Large color={colors.purple}>{line}</Text.Large>
      </Sample>
      <Sample name="colors" isRow>
        {Object.entries(colors).map(([name, color]) => (
          <View key={name} style={[styles.color, { backgroundColor: color }]} />
        ))}
      </Sample>
      <Sample name="Icon: Small, Normal, Large, ExtraLarge, FAB" isRow>
        <Icon.Small name="heart" />
        <Icon.Normal name="heart" color={colors.blue} />
        <Icon.Large name="heart" color={colors.purple} />
        <Icon.ExtraLarge name="heart" color={colors.orange} />
        <Icon.FAB name="heart" color={colors.red} />
      </Sample>
      <Sample name="IconComponent" isRow>
        {(Object.keys(IconGlyphMap) as IconName[]).map((name) => (
          <IconComponent key={name} name={name} size={24} color={colors.dark} />
        ))}
      </Sample>
    </>
  );
}

/**
 * The border keeps a swatch visible when its colour is white or fully transparent.
 */
const styles = StyleSheet.create({
  color: { width: 32, height: 32, borderRadius: 16, borderWidth: 1, borderColor: colors.lightGray },
});
