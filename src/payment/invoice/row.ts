import type { ViewStyle } from 'react-native';
import { tones } from '../look';
import type { Invoice } from '../types';

/** The props of the rows that change an invoice. */
export interface RowProps {
  invoice: Invoice;
  isLocked: boolean;
}

export const rowStyle: ViewStyle = {
  minHeight: 58,
  paddingHorizontal: 20,
  flexDirection: 'row-reverse',
  alignItems: 'center',
  gap: 8,
  borderTopWidth: 1,
  borderTopColor: tones.rule,
};
