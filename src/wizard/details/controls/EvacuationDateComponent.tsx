/*
 * Connects one date box with a switch to two fields of the record, the evacuation date and
 * `is_empty`. Each handler resets the other field before it sets its own, which keeps the two
 * answers from standing side by side.
 */
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { InterfaceDictionary as texts } from '../../../reference/dictionary';
import { toJalali, toServerDay } from '../../../rules/dates';
import { createChangeEvacuationDateAction, createChangeIsEmptyAction } from '../../record/changes';
import { DatePickerFieldComponent } from './DatePickerFieldComponent';

/** Asks whether the estate is already empty or on which day it will be. Only one of the two is stored. */
export function EvacuationDateComponent() {
  const dispatch = useAppDispatch();
  const day = useAppSelector(({ advertisement }) => advertisement.store.advertisement.evacuation_date);
  const isEmpty = useAppSelector(({ advertisement }) => !!advertisement.store.advertisement.is_empty);
  return (
    <DatePickerFieldComponent
      titleText={texts.property_status.fa}
      placeholder={texts.evacuation_date_input.fa}
      date={toJalali(day)}
      onChangeDate={(picked) => {
        // A picked day means the estate is still occupied, so this also turns the switch off.
        dispatch(createChangeIsEmptyAction(false));
        dispatch(createChangeEvacuationDateAction(toServerDay(picked)));
      }}
      hasSwitch
      switchText={texts.evacuated.fa}
      switchValue={isEmpty}
      onSwitchToggle={(isOn) => {
        // Only switching on clears the day. Switching off just stores false, and the box stays
        // without a date until one is picked.
        if (isOn) dispatch(createChangeEvacuationDateAction(null));
        dispatch(createChangeIsEmptyAction(isOn));
      }}
    />
  );
}
