/*
 * Shows the tier being bought with its picture and, where the part has periods, the buttons that
 * lengthen or shorten the membership. The texts and pictures come from the part that was chosen
 * for the kind of purchase, the tier and duration from the package. A press changes nothing here:
 * it dispatches a request, and the new period shows when a changed package comes in through the
 * props.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { minus, plus } from '../../kit/pictures/drawings';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';
import { tierColors, tones } from '../look';
import { minusInvoice, plusInvoice } from '../requests';
import type { Package } from '../types';
import { ALERT_HEIGHT } from './AlertComponent';
import { monthsOf, type TopPart } from './parts';

/** What is being bought and, for a membership, for how long. */
export function PlanBand({ part, bought, isLocked }: { part: TopPart; bought: Package; isLocked: boolean }) {
  const dispatch = useAppDispatch();
  // A tier without a name in this part falls back to Basic. A Gold request does so, since the
  // request part names Pro alone, and it then gets Basic's picture and colour.
  const tier = part.plans[bought.title] ? bought.title : 'Basic';
  const months = monthsOf(bought);
  // Takes the request's creator and calls it at the press, so that rendering creates no request.
  // The ends of the range of periods are not checked here, so both buttons stay enabled at the
  // shortest and the longest one.
  const step = (label: string, picture: typeof plus, change: typeof plusInvoice) => (
    <Touchable
      aria-label={label}
      disabled={isLocked}
      ignoresDoubleTap
      style={styles.step}
      onPress={() => dispatch(change())}
    >
      <Image source={picture} style={styles.sign} />
    </Touchable>
  );
  return (
    <View style={styles.band}>
      <Image source={part.pictures[tier]} resizeMode="contain" style={part.hasPeriods ? styles.crown : styles.badge} />
      <Text.Large color={tierColors[tier]}>{part.plans[tier]}</Text.Large>
      {part.hasPeriods && (
        <>
          <View style={styles.period}>
            {step('افزایش مدت', plus, plusInvoice)}
            <Text.Normal color={colors.blue}>{`${months} ماه`}</Text.Normal>
            {step('کاهش مدت', minus, minusInvoice)}
          </View>
          <Text.Small
            color={tones.failed}
          >{`${bought.long_term_discount_percent}٪ تخفیف اشتراک ${months} ماهه`}</Text.Small>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The alert bar lies over its top.
  band: { alignItems: 'center', paddingTop: ALERT_HEIGHT + 6, paddingBottom: 14, gap: 4, backgroundColor: '#F9FAFC' },
  crown: { width: 56, height: 48 },
  badge: { width: 88, height: 88 },
  period: {
    width: 140,
    borderRadius: 22,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.white,
    ...shadow('0 1px 4px #0000001f'),
  },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  sign: { width: 26, height: 26 },
});
