import { type Clock, FRAME } from './clock';
import { SYSTEM_BARS } from './device';
import type { Fabric, View } from './fabric';
import { topModal } from './queries';
import { isField } from './views';

/** The height from the bottom of the screen, including the navigation bar. */
const HEIGHT = 290;

/**
 * The focus and the soft keyboard. Like `ReactRootView.java`, it sends an event only if the keyboard was opened or
 * closed since the last frame, with coordinates from the top of the screen. The app's window and those of modals keep
 * their size. The keyboard stays open for a field that is only hidden.
 */
export class Keyboard {
  isOpen = false;
  private wasOpen = false;
  private focused?: View;

  constructor(
    private readonly fabric: Fabric,
    private readonly clock: Clock,
    private readonly emit: (event: string, payload: object) => void,
  ) {
    fabric.onCommand('focus', (view) => isField(view) && this.focus(view));
    fabric.onCommand('blur', (view) => isField(view) && this.blur());
    fabric.onMount('AndroidTextInput', (field) => field.props.autoFocus && this.focus(field));
    fabric.onMount('RCTModalHostView', () => {
      const window = this.focused && fabric.layout.pathOf(this.focused).at(-1);
      if (window?.tag !== topModal(fabric.roots)?.tag) this.setOpen(false);
    });
  }

  /** The y coordinate of its upper edge while it is open. */
  get top() {
    return this.fabric.layout.screen.height - HEIGHT;
  }

  focus(field: View) {
    if (this.focused?.tag !== field.tag) {
      this.loseFocus();
      this.focused = field;
      this.fabric.send(field, 'Focus');
    }
    this.setOpen(true);
  }

  blur() {
    this.loseFocus();
    this.setOpen(false);
  }

  private loseFocus() {
    if (this.focused) this.fabric.send(this.focused, 'Blur');
    this.focused = undefined;
  }

  private setOpen(isOpen: boolean) {
    this.isOpen = isOpen;
    this.clock.after(FRAME, () => this.tell());
  }

  private tell() {
    const { isOpen } = this;
    if (isOpen === this.wasOpen) return;
    this.wasOpen = isOpen;
    const { width, height } = this.fabric.layout.screen;
    const place = isOpen
      ? { screenY: this.top, height: HEIGHT - SYSTEM_BARS.bottom }
      : { screenY: height - SYSTEM_BARS.top - SYSTEM_BARS.bottom, height: 0 };
    this.emit(isOpen ? 'keyboardDidShow' : 'keyboardDidHide', {
      endCoordinates: { screenX: 0, width, ...place },
      easing: 'keyboard',
      duration: 0,
    });
  }
}
