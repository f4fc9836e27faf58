/*
 * Builds the coloured head of a request's profile: a row with the type's badge, the kinds of
 * estate and use, and the Jalali date of creation, with the budget below. It holds no state; all
 * of it is derived from the request at each render.
 */
import { StyleSheet, View } from 'react-native';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { toJalali } from '../../rules/dates';
import { Budget } from '../card/Budget';
import { lookOf } from '../card/looks';
import { Slope } from '../card/Slope';
import { TypeBadge } from '../card/TypeBadge';
import { applicationNames, estateTypeNames } from '../card/texts';
import type { BuyerRequestRecord } from '../types';

/** What is looked for, since when, and for how much. */
export function TopComponent({ request }: { request: BuyerRequestRecord }) {
  // Badge and gradient come from one lookup by type, so the two cannot disagree.
  const { badge, gradient } = lookOf(request.type);
  return (
    <Slope gradient={gradient} style={styles.box}>
      <View style={styles.row}>
        <TypeBadge badge={badge} />
        <PersianTextRegularComponent numberOfLines={2} style={[styles.text, styles.kinds]}>
          {`${estateTypeNames(request.estate_types)} | ${applicationNames(request.applications)}`}
        </PersianTextRegularComponent>
        <PersianTextRegularComponent style={styles.text}>
          {toJalali(request.created_at, 'yyyy/MM/dd')}
        </PersianTextRegularComponent>
      </View>
      <Budget request={request} purchaseLabel="بودجه خرید:" />
    </Slope>
  );
}

/**
 * `kinds` takes the width that badge and date leave over, so long names wrap to a second line and
 * are then cut, without pushing the date out.
 */
const styles = StyleSheet.create({
  box: { margin: 15, marginBottom: 10, padding: 16, gap: 14, borderRadius: 8 },
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  text: { fontSize: 12, color: colors.white },
  kinds: { flex: 1, textAlign: 'right' },
});
