import { useState } from 'react';
import { FieldFrame } from '../FieldFrame';
import type { Frame } from '../frame';
import type { Choice } from './choice';
import { SelectionBox } from './SelectionBox';
import { SelectionDialog } from './SelectionDialog';

interface SelectionFieldProps extends Choice {
  frame: Frame;
  columns?: number;
}

const SHOWN = 3;

/** A box that shows what is chosen, and opens a dialog with all options. */
export function SelectionField({ frame, columns = 2, ...choice }: SelectionFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { look, title = '', ...frameWithoutTitle } = frame;
  const labels = choice.options.filter(({ id }) => choice.chosen.includes(id)).map(({ label }) => label);
  // The explore screens may pass ids that are in none of these rows. They count too.
  const count = look === 'explore' ? choice.chosen.length : labels.length;

  if (!choice.options.length) return null;
  return (
    <FieldFrame {...frameWithoutTitle} look={look}>
      <SelectionBox
        title={title}
        summary={labels.slice(0, SHOWN).join('، ') + (count > SHOWN ? '،...' : '')}
        isRaised={labels.length > 0}
        slides={look === 'stack'}
        onPress={() => setIsOpen(true)}
      />
      <SelectionDialog
        {...choice}
        look={look}
        title={title}
        columns={columns}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </FieldFrame>
  );
}
