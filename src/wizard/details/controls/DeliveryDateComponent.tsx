/*
 * Connects the date box to the delivery date of the presale. The stored day goes through
 * `toJalali` for display, and a picked day through `toServerDay` before it is stored, so the
 * record never holds the Jalali text.
 */
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { InterfaceDictionary as texts } from '../../../reference/dictionary';
import { toJalali, toServerDay } from '../../../rules/dates';
import { createChangeDeliveryDateAction } from '../../record/changes';
import { DatePickerFieldComponent } from './DatePickerFieldComponent';

export function DeliveryDateComponent() {
  const dispatch = useAppDispatch();
  const day = useAppSelector(({ advertisement }) => advertisement.store.presale.delivery_date);
  return (
    <DatePickerFieldComponent
      titleText={texts.delivery_time.fa}
      placeholder={texts.choose_delivery_time.fa}
      date={toJalali(day)}
      onChangeDate={(picked) => dispatch(createChangeDeliveryDateAction(toServerDay(picked)))}
    />
  );
}
