/*
 * Draws one package card from content that the caller has already prepared: head with badge, name
 * and price, then optional figures, then features. The package itself supplies only the id and
 * title, which pick the colour and are passed to `selectPackage` on a press. That thunk may check
 * earlier payments before the invoice screen opens.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';
import { tierColors, tones } from '../look';
import { selectPackage } from '../requests';
import type { Package } from '../types';
import type { CardContent } from './cards';
import { FeatureRow } from './FeatureRow';
import { Figures } from './Figures';

/** What a package gives and costs, and the button that buys it. */
export function PackageCard({ packageItem: { id, title }, content }: { packageItem: Package; content: CardContent }) {
  const dispatch = useAppDispatch();
  // `lines` may hold empty entries, which are skipped. The texts of lines and features serve as
  // keys, so they must not repeat within a card.
  const { badge, name, price, isMonthly, lines, button, figures, valueLine, features } = content;
  // A tier without a colour of its own falls back to dark. The top border, name, price and any
  // button that isn't grey share this colour.
  const color = tierColors[title] ?? colors.dark;
  // `isEnabled` and `isGrey` are independent: the first decides whether a press works, the second
  // only how the button looks.
  return (
    <View role="group" aria-label={name} style={[styles.card, { borderTopColor: color }]}>
      <View style={styles.head}>
        <Image source={badge} resizeMode="contain" style={styles.badge} />
        <Text.Normal color={color} fontWeight="bold" style={styles.name}>
          {name}
        </Text.Normal>
        <View style={styles.price}>
          <Text.Large color={color}>{price}</Text.Large>
          {isMonthly && <Text.Small color={color}>(ماهانه)</Text.Small>}
        </View>
        {lines.map((line) => !!line && <Text.Small key={line}>{line}</Text.Small>)}
        {button ? (
          <Touchable
            disabled={!button.isEnabled}
            hitSlop={4}
            style={[styles.button, { backgroundColor: button.isGrey ? '#EEF3F7' : color }]}
            onPress={() => dispatch(selectPackage({ package_id: id }, title, 'AgentInvoice'))}
          >
            <Text.Normal color={button.isGrey ? colors.dark : colors.white} style={styles.buttonText}>
              {button.text}
            </Text.Normal>
          </Touchable>
        ) : (
          // Keeps the rows below at the same height as on the other cards.
          <View style={styles.button} />
        )}
      </View>
      {figures && <Figures figures={figures} valueLine={valueLine} />}
      <View style={styles.features}>
        {features.map(([isIncluded, text, lead]) => (
          <FeatureRow key={text} isIncluded={!!isIncluded} text={text} lead={lead} />
        ))}
      </View>
    </View>
  );
}

/**
 * `button` also sizes the empty placeholder, which takes up the same 54 units of height (40 plus a
 * margin of 14). A change to its height or margin therefore keeps cards with and without a button
 * aligned.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    marginVertical: 8,
    borderTopWidth: 5,
    borderRadius: 4,
    backgroundColor: colors.white,
    ...shadow('0 2px 6px #0000001f'),
  },
  head: {
    alignItems: 'center',
    paddingVertical: 18,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: tones.rule,
  },
  badge: { width: 56, height: 60, marginBottom: 6 },
  name: { fontSize: 16 },
  price: {
    marginBottom: 4,
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
  },
  button: { width: 144, height: 40, marginTop: 14, borderRadius: 20, justifyContent: 'center' },
  buttonText: { fontSize: 15 },
  features: { paddingVertical: 14, paddingHorizontal: 12, gap: 6 },
});
