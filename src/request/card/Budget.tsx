import { StyleSheet, View } from 'react-native';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { checkRequestPrice } from '../../rules/prices';
import type { BuyerRequestRecord } from '../types';

export interface BudgetProps {
  request: BuyerRequestRecord;
  /** The first for the buyer's own request, the second when others see it. */
  purchaseLabel: 'بودجه شما:' | 'بودجه خرید:';
  write?: typeof checkRequestPrice;
}

/** The price that a buyer would pay, or the deposit and the rent of a tenant, in white rows. */
export function Budget({ request, purchaseLabel, write = checkRequestPrice }: BudgetProps) {
  const rows =
    request.type === 'RENT'
      ? [
          ['بودجه اجاره:', write(request.rent_fee_max, request.rent_fee_min)],
          ['بودجه رهن:', write(request.mortgage_fee_max, request.mortgage_fee_min)],
        ]
      : [[purchaseLabel, write(request.price_max, request.price_min)]];
  return (
    <View>
      {rows.map(([label, amounts]) => (
        <PersianTextRegularComponent key={label} style={styles.row}>
          {label} <PersianTextMediumComponent>{amounts}</PersianTextMediumComponent>
        </PersianTextRegularComponent>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { fontSize: 12, lineHeight: 22, textAlign: 'center', color: colors.white } });
