/*
 * Shows a status as a coloured text on a white tab; a status without a text becomes a dash, and
 * one without a colour is orange.
 */
import { StyleSheet } from 'react-native';
import { PersianTextMediumComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { getStatusColor, getStatusText } from '../../status';

/** Tells an owner whether the home is published. */
export const StatusLabel = ({ status }: { status: string }) => (
  <PersianTextMediumComponent style={[styles.label, { color: getStatusColor(status) ?? colors.orange }]}>
    {getStatusText(status) ?? '-'}
  </PersianTextMediumComponent>
);

/**
 * Only the right corners are round, because the carousel places the label against the left edge.
 */
const styles = StyleSheet.create({
  label: {
    paddingHorizontal: 12,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    fontSize: 11,
    lineHeight: 24,
    backgroundColor: colors.white,
  },
});
