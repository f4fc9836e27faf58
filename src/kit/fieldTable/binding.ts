/*
 * Ties the rows of a form table to the nearest store: values are read through the form's `select`,
 * and changes are dispatched in their order.
 */
import { shallowEqual, useSelector } from 'react-redux';
import { useAppDispatch } from '../../core/store/store';
import type { Changes, FieldSwitch, FormSource } from './types';

/** Renders the field again only when what `read` returns has changed. */
export const useFieldValue = <Values, Value>(
  select: FormSource<Values>['select'],
  read: (values: Values) => Value,
  isSame: (one: Value, other: Value) => boolean = shallowEqual,
) => useSelector((state) => read(select(state as never)), isSame);

export function useChanges() {
  const dispatch = useAppDispatch();
  return (changes: Changes) => {
    // `flat` gives a single change and a list the same path.
    for (const change of [changes].flat()) dispatch(change);
  };
}

/**
 * Without a `fieldSwitch` the result is undefined, but the hooks still run, as React needs the
 * same hooks at each render.
 */
export function useFieldSwitch<Values>(select: FormSource<Values>['select'], fieldSwitch?: FieldSwitch<Values>) {
  const apply = useChanges();
  const isOn = useFieldValue(select, (values) => !!fieldSwitch?.isOn(values));
  return fieldSwitch && { label: fieldSwitch.label, isOn, toggle: (on: boolean) => apply(fieldSwitch.toggle(on)) };
}
