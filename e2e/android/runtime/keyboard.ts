import { SYSTEM_BARS } from './device';
import type { Fabric, View } from './fabric';
import { topModal } from './queries';
import { isField } from './views';

/** From the foot of the screen, the navigation bar included. */
const HEIGHT = 290;

/**
 * The focus and the soft keyboard. As `ReactRootView.java` does, it tells only that the keyboard has come or gone, and
 * counts from the top of the screen. The window keeps its size, and a field that is merely hidden keeps the keyboard.
 */
export class Keyboard {
  isOpen = false;
  private focused?: View;

  constructor(
    private readonly fabric: Fabric,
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

  /** Where it begins on the screen while it is open. */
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
    if (isOpen === this.isOpen) return;
    this.isOpen = isOpen;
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
