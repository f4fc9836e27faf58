import type { ReactElement } from 'react';
import type { Action } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import type { Bool, Num } from '../../reference/values';
import type { DataRow, Entry, Id } from '../fields/choice/choice';
import type { Look } from '../fields/frame';
import type { TextFieldProps } from '../fields/text/TextField';
import type { TypedValue } from '../fields/text/typedValue';

/** What a field dispatches: one action or thunk, or several in this order. */
export type Changes = Action | Thunk | (Action | Thunk)[];

interface FieldBase<Values> {
  /** Without it the field is always shown. A hidden field takes no space. */
  isShown?: (values: Values) => boolean;
}

/** A switch beside the title. */
export interface FieldSwitch<Values> {
  label: string;
  isOn: (values: Values) => Bool | undefined;
  toggle: (isOn: boolean) => Changes;
}

/** Its label is `fa`, or in the stack's look `dictionary.fa` if there is one. */
export type OptionRow = Entry & DataRow;

/** Without options it shows nothing. */
export interface ChoiceField<Values> extends FieldBase<Values> {
  control: 'chips' | 'segments' | 'dialog';
  title?: string;
  options: readonly OptionRow[] | ((values: Values) => readonly OptionRow[]);
  isSingle?: boolean;
  /** Chips a row, 3 by default. */
  columns?: number;
  isCollapsible?: boolean;
  chosen: (values: Values) => readonly Id[];
  /** In the stack's look the ids are in the order of the options, in the explore look in the order of the presses. */
  choose: (ids: Id[]) => Changes;
}

/** An end is null while its thumb is at the end of the scale. */
export interface RangeField<Values> extends FieldBase<Values> {
  control: 'range';
  title: string;
  options: readonly number[];
  isPrice?: boolean;
  /** Shown instead of the last option. */
  endValueText?: string;
  switch?: FieldSwitch<Values>;
  range: (values: Values) => { min: Num; max: Num };
  change: (range: { min: Num; max: Num }) => Changes;
}

export interface TypedField<Values> extends FieldBase<Values> {
  control: 'text';
  title: string;
  isRequired?: boolean;
  input?: Omit<TextFieldProps, 'ref' | 'value' | 'onBlur'>;
  switch?: FieldSwitch<Values>;
  text: (values: Values) => TypedValue | null | undefined;
  /** `before` has the values from when the user began to type in this field. */
  change: (text: TypedValue, before: Values) => Changes;
}

/** A control that only one form has. It reads and writes the store by itself. */
export interface CustomField<Values> extends FieldBase<Values> {
  control: 'custom';
  element: ReactElement;
}

export type Field<Values> = ChoiceField<Values> | RangeField<Values> | TypedField<Values> | CustomField<Values>;

/** What the rows of one table share. */
export interface FormSource<Values> {
  look: Look;
  /** Finds the form's values in the state of the nearest store. */
  select: (state: never) => Values;
}

export interface RowProps<Values, Kind> extends FormSource<Values> {
  field: Kind;
}
