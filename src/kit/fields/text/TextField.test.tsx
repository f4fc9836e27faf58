/*
 * Checks how the text fields read, store and show what is typed. The first table replaces the
 * whole text at once and runs against both field designs, which share the reading rules. The
 * second goes key by key and follows the caret past the separators that the field itself adds. The
 * remaining tests cover what the designs treat differently: a new render by the parent, a value of
 * 0 and the switch.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { describe, expect, it, vi } from 'vitest';
import { LabelTextInput } from './LabelTextInput';
import { TextInputFieldComponent } from './TextInputFieldComponent';

const box = () => screen.getByRole<HTMLInputElement>('textbox');
/**
 * Replaces the whole text in one change event, as a paste over everything would, without single
 * key presses.
 */
const type = (text: string) => fireEvent.change(box(), { target: { value: text } });

describe('typing', () => {
  const money = { isMoney: true, keyboardType: 'numeric' } as const;
  const landline = { isPhoneNumber: true };
  const number = { keyboardType: 'numeric', maxValue: 100 } as const;

  // A row holds a name, the field's props, the typed text, the value to be reported and the text
  // to be shown. The last two differ where separators are added, and where a cap applies: a typed
  // 250 is reported as the number 100 and shown as the text '100'.
  it.each([
    ['groups an amount and reports it without separators', money, '1234567', '1234567', '1,234,567'],
    ['removes the separators that the field has added', money, '1,2345', '12345', '12,345'],
    ['groups Persian digits', money, '۱۲۳۴۵۶۷', '1234567', '1,234,567'],
    ['groups Arabic digits with their own separators', money, '١٬٢٣٤٬٥', '12345', '12,345'],
    ['keeps the digits of an amount only', money, '500.000،000 ت', '500000000', '500,000,000'],
    ['reads the Persian decimal mark', { measure: 'decimal' } as const, '۱٬۳۵۰٫۵', '1350.5', '1350.5'],
    ['reads a slash as a decimal mark', { measure: 'decimal' } as const, '۳۵۰/۵', '350.5', '350.5'],
    ['drops the fraction of a whole measure', { measure: 'whole' } as const, '85.5', '85.', '85.'],
    ['caps a number', number, '250', 100, '100'],
    ['caps Persian digits', number, '۲۵۰', 100, '100'],
    ['keeps a text that is not a number', number, '12x', '12x', '12x'],
    ['caps with the numeric keyboard only', { maxValue: 100 }, '250', '250', '250'],
    ['reads a code or a phone number in Latin digits', { keyboardType: 'phone-pad' } as const, '۰۹۱۲', '0912', '0912'],
    ['drops the direction marks of a copied number', number, '\u202A12\u202C', '12', '12'],
    ['puts the slashes into a date', { isDate: true }, '۱۳۷۰۰۱۳۱', '1370/01/31', '1370/01/31'],
    ['accepts a date that is typed with slashes', { isDate: true }, '1370/1/5', '1370/1/5', '1370/1/5'],
    ['keeps the digits of a phone number only', landline, '۰۲۱-۸۸۷۷ ۶۶۵۵', '02188776655', '02188776655'],
    ['reads a country code with a 0 after it as one 0', landline, '0098 (021) 88776655', '02188776655', '02188776655'],
    ['keeps the digits of a plain text as they are', {}, 'واحد ۱۲', 'واحد ۱۲', 'واحد ۱۲'],
  ])('%s', (_, rules, typed, reported, shown) => {
    const onChange = vi.fn();
    render(<TextInputFieldComponent {...rules} onChange={onChange} />);
    type(typed);
    // Comparing the whole list of calls also proves that one edit reports once.
    expect(onChange.mock.calls).toEqual([[reported]]);
    expect(box().value).toBe(shown);
    // Without this, both fields would be on the page and `box` would fail on finding two
    // textboxes.
    cleanup();

    const onChangeText = vi.fn();
    render(<LabelTextInput {...rules} onChangeText={onChangeText} />);
    type(typed);
    expect(onChangeText.mock.calls).toEqual([[reported]]);
    expect(box().value).toBe(shown);
  });

  it('keeps the caret between the same digits while separators move', () => {
    render(<TextInputFieldComponent {...money} value="1234567" />);
    // The caret stands behind the new 9, with the digits 1, 2 and 9 before it. In '12,934,567' the
    // same three digits end at position 4 again, though the comma has moved.
    fireEvent.change(box(), { target: { value: '1,2934,567', selectionStart: 4, selectionEnd: 4 } });
    expect([box().value, box().selectionStart]).toEqual(['12,934,567', 4]);
  });

  const phone = { keyboardType: 'numeric' } as const;
  const date = { isDate: true };

  // "|" is the caret, "<" the backspace key.
  it.each([
    [phone, '0935|1234567', '<<۱۲', '0912|1234567'],
    [money, '12|,345', 'x۹', '129|,345'],
    [money, '12,|345', '<<', '1|,345'],
    [money, '0|', '5000', '5,000|'],
    [money, '1|,050', '<2', '2|,050'],
    [{ isYear: true }, '13|96', '۸', '138|9'],
    [landline, '|', '+98 21-8877 6655', '02188776655|'],
    [landline, '0218|877-6655', '4', '0218|877-6655'],
    [landline, '021887766551234|', '<', '02188776655123|'],
    [date, '|', '۱۳۹۶۰۲۱۱۵', '1396/02/11|'],
    [date, '1396/02|/11', '<<', '1396/|/11'],
    [date, '1396/02|/11', '<<۰۵', '1396/05|/11'],
    [date, '1396/02|/11', '<<<', '1396|//11'],
    [date, '1396|/02/11', '<<<<1400', '1400|/02/11'],
    [date, '1396/0|2/11', '5', '1396/05|/11'],
    [date, '1396/0|2/11', '/', '1396/0|2/11'],
    [date, '1396/02/|11', '<<7', '1396/07|/11'],
    [date, '1396/02/11|', '<<<<<<<', '139|'],
  ])('with %j in %s the keys %s give %s', async (rules, before, keys, after) => {
    // The parent's value has no thousands separators: '12|,345' is passed as '12345', and the
    // field adds the comma again. The slashes of a date stay, since they belong to its value.
    render(<TextInputFieldComponent {...rules} value={before.replace(/[|,]/g, '')} />);
    // A position in the shown text, so the commas before it count: '12,|345' gives 3.
    const caret = before.indexOf('|');
    // Each key acts on the text and caret that the one before it left. In '1|,050' the backspace
    // takes the 1 away, and the leading 0 of the rest must survive until the 2 makes it 2,050.
    await userEvent.type(box(), keys.replaceAll('<', '{Backspace}'), {
      initialSelectionStart: caret,
      initialSelectionEnd: caret,
    });
    // The caret is written back into the text as "|", so one comparison covers both.
    const { value, selectionEnd } = box();
    expect(`${value.slice(0, selectionEnd!)}|${value.slice(selectionEnd!)}`).toBe(after);
  });
});

describe('the value of the parent', () => {
  it('replaces what is typed in a field of the stack screens only when it changes', () => {
    const { rerender } = render(<TextInputFieldComponent value="a" />);
    type('ab');
    rerender(<TextInputFieldComponent value="a" />);
    expect(box().value).toBe('ab');
    rerender(<TextInputFieldComponent value="b" />);
    expect(box().value).toBe('b');
    rerender(<TextInputFieldComponent value="a" />);
    // The first value is taken again, since what counts is a change from the value just before.
    expect(box().value).toBe('a');
  });

  it('replaces what is typed in an explore field at the next render of the parent', () => {
    const { rerender } = render(<LabelTextInput value="a" />);
    type('ab');
    // The field's own render after the edit keeps the typed text.
    expect(box().value).toBe('ab');
    rerender(<LabelTextInput value="a" />);
    expect(box().value).toBe('a');
  });

  it('may be 0, which only the field of the stack screens shows', () => {
    render(<TextInputFieldComponent value={0} isMoney />);
    expect(box().value).toBe('0');
    cleanup();
    render(<LabelTextInput value={0} isMoney />);
    expect(box().value).toBe('');
  });
});

// Only the title is added in the second render, which shows that it alone decides about the
// switch.
it('shows no switch in an explore field without a title', () => {
  const { rerender } = render(<LabelTextInput hasSwitch switchTitle="دقیق" />);
  expect(screen.queryByRole('switch')).toBeNull();
  rerender(<LabelTextInput hasSwitch switchTitle="دقیق" title="متراژ" />);
  expect(screen.getByRole('switch', { name: 'دقیق' })).toBeTruthy();
});
