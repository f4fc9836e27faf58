/*
 * Connects a text field to the input of its look. Each change dispatches what `field.change` makes
 * of the typed value and of the form's values from before the typing began, which a ref holds
 * until the input loses focus.
 */
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { LabelTextInput } from '../fields/text/LabelTextInput';
import { TextInputFieldComponent } from '../fields/text/TextInputFieldComponent';
import type { TypedValue } from '../fields/text/typedValue';
import { useChanges, useFieldSwitch, useFieldValue } from './binding';
import type { RowProps, TypedField } from './types';

export function TextRow<Values>({ field, look, select }: RowProps<Values, TypedField<Values>>) {
  const store = useStore();
  const apply = useChanges();
  const value = useFieldValue(select, field.text);
  const fieldSwitch = useFieldSwitch(select, field.switch);
  const before = useRef<Values>(null);

  const change = (typed: TypedValue) => {
    // Only the first change after a blur fills the ref, ahead of its own dispatch: typing 1, 12,
    // 123 passes the values from before the 1 all three times.
    before.current ??= select(store.getState() as never);
    apply(field.change(typed, before.current));
  };
  const input = {
    ...field.input,
    value,
    isRequired: field.isRequired,
    hasSwitch: !!fieldSwitch,
    // Without this, the next round of typing would still get the old values.
    onBlur: () => {
      before.current = null;
    },
  };

  return look === 'explore' ? (
    <LabelTextInput
      {...input}
      title={field.title}
      switchTitle={fieldSwitch?.label}
      isSwitchActive={fieldSwitch?.isOn}
      onToggleSwitch={fieldSwitch?.toggle}
      onChangeText={change}
    />
  ) : (
    <TextInputFieldComponent
      {...input}
      titleText={field.title}
      switchText={fieldSwitch?.label}
      switchValue={fieldSwitch?.isOn}
      onSwitchToggle={fieldSwitch?.toggle}
      onChange={change}
    />
  );
}
