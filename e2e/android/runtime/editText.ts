import type { Fabric, View } from './fabric';
import { isField } from './views';

/** The state of a field on the native side. */
interface Content {
  text: string;
  caret: number;
  eventCount: number;
}

/** `ReactEditText.kt` keeps all drags to itself if a single line isn't aligned left, since it could then scroll. */
export const keepsDrags = (view: View) =>
  isField(view) && !view.props.multiline && ['center', 'right'].includes(String(view.props.textAlign));

/**
 * The texts and carets of the fields, as in `ReactEditText.kt`. Every character is accepted, whatever the type of the
 * keyboard. A text that the app sets is ignored if it is the answer to an older edit than the last.
 */
export class EditTexts {
  private readonly contents = new Map<number, Content>();

  constructor(private readonly fabric: Fabric) {
    fabric.onCommand('setTextAndSelection', (field, parameters) => {
      const [eventCount, text, caret] = parameters as [number, string | null, number];
      const content = this.contentOf(field);
      if (eventCount < content.eventCount) return;
      if (text !== null) {
        // Android's editable text keeps the caret at the same fraction of its length.
        const fraction = content.text ? content.caret / content.text.length : 1;
        content.text = text.slice(0, field.props.maxLength as number | undefined);
        content.caret = Math.trunc(fraction * content.text.length);
      }
      if (caret >= 0) content.caret = Math.min(caret, content.text.length);
    });
  }

  contentOf({ tag, props }: View): Content {
    const text = String(props.text ?? '');
    if (!this.contents.has(tag)) this.contents.set(tag, { text, caret: text.length, eventCount: 0 });
    return this.contents.get(tag)!;
  }

  /** The user replaces the characters from `start` to `end` by a text. */
  replace(field: View, start: number, end: number, typed: string) {
    const content = this.contentOf(field);
    const [head, tail] = [content.text.slice(0, start), content.text.slice(end)];
    const room = Number(field.props.maxLength ?? Infinity) - head.length - tail.length;
    const text = head + typed.slice(0, Math.max(0, room)) + tail;
    content.caret = text.length - tail.length;
    if (text === content.text) return;
    content.text = text;
    // It is increased once for the field's state, and once for the event.
    content.eventCount += 2;
    const { caret, eventCount } = content;
    this.fabric.send(field, 'Change', { text, eventCount, selection: { start: caret, end: caret } });
  }
}
