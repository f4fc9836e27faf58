/*
 * Binds a strip of numbers to one field of the wizard's record. The `change` it is given serves
 * both ways: `storedBy` uses it to find the stored value, and calling it with a key makes the
 * action that stores a new one.
 */
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import type { Num } from '../../../reference/values';
import { type Change, storedBy } from '../../record/fieldValue';
import type { NumberSetEntry } from '../numberSets';
import { NumberCarouselComponent } from './NumberCarouselComponent';

interface NumberFieldProps {
  titleText: string;
  entries: NumberSetEntry[];
  /**
   * Without this text, or with an empty one, the strip has no switch.
   */
  switchText?: string;
  change: Change<Num>;
}

/** A strip of numbers over one field of the record. */
export function NumberField({ change, ...strip }: NumberFieldProps) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ advertisement }) => storedBy(change)(advertisement.store));
  return (
    <NumberCarouselComponent
      {...strip}
      hasSwitch={!!strip.switchText}
      selectedKey={stored}
      onChange={(key) => dispatch(change(key))}
    />
  );
}
