/*
 * Picks the row component for a field's control, and renders nothing while the field's `isShown`
 * returns false.
 */
import { memo } from 'react';
import { useFieldValue } from './binding';
import { ChoiceRow } from './ChoiceRow';
import { RangeRow } from './RangeRow';
import { TextRow } from './TextRow';
import type { Field, RowProps } from './types';

function Row<Values>({ field, ...source }: RowProps<Values, Field<Values>>) {
  const isShown = useFieldValue(source.select, (values) => field.isShown?.(values) ?? true);
  if (!isShown) return null;
  switch (field.control) {
    case 'custom':
      return field.element;
    case 'range':
      return <RangeRow field={field} {...source} />;
    case 'text':
      return <TextRow field={field} {...source} />;
    default:
      return <ChoiceRow field={field} {...source} />;
  }
}

/**
 * `memo` loses the type parameter, hence the cast. It skips renders only while `field` and
 * `select` remain the same objects.
 */
export const FieldRow = memo(Row) as typeof Row;
