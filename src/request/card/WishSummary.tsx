/*
 * Stacks the parts of a request from top to bottom: the action, the figures, the budget and the
 * regions. They all read the same record, and the regions take no room when there are none.
 */
import { StyleSheet, View } from 'react-native';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { AdvertisementPropertiesComponent } from './AdvertisementPropertiesComponent';
import { Budget, type BudgetProps } from './Budget';
import { RegionsComponent } from './RegionsComponent';

/**
 * Picked from BudgetProps so that the permitted labels are listed once. Budget's "write" is not
 * offered here, so its default applies.
 */
interface WishSummaryProps extends Pick<BudgetProps, 'request' | 'purchaseLabel'> {
  /** Where a press on the card leads. */
  action: string;
}

/** What a request asks for, spread over the coloured half of its card. */
export const WishSummary = ({ request, purchaseLabel, action }: WishSummaryProps) => (
  <View style={styles.summary}>
    <View style={styles.pill}>
      <PersianTextMediumComponent style={styles.action}>{action}</PersianTextMediumComponent>
    </View>
    <AdvertisementPropertiesComponent request={request} />
    <Budget request={request} purchaseLabel={purchaseLabel} />
    <RegionsComponent regions={request.regions} />
  </View>
);

/**
 * flexGrow fills the height of the coloured half, which space-evenly then shares out between the
 * parts.
 */
const styles = StyleSheet.create({
  summary: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  pill: { paddingHorizontal: 24, borderRadius: 18, borderWidth: 1, borderColor: colors.white },
  action: { fontSize: 13, lineHeight: 32, color: colors.white },
});
