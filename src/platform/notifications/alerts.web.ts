/*
 * Shows an alert as a modal `dialog` element and resolves when it has closed. The button, the back
 * button and the browser's own ways of closing it, such as the Escape key, all lead to `onclose`.
 * That handler alone removes the back button's handler and the element, and resolves the promise.
 */
import { onBackButton } from '../shell/backButton';

const styles = {
  dialog: {
    width: 'min(260px, 80vw)',
    padding: '0',
    border: 'none',
    borderRadius: '12px',
    boxShadow: '0 8px 32px rgba(0, 0, 0, .3)',
    color: '#333',
    font: '14px/1.8 IRANSansMobileFaNum, sans-serif',
    textAlign: 'center',
  },
  text: { margin: '0', padding: '20px 16px', whiteSpace: 'pre-line' },
  button: {
    width: '100%',
    height: '45px',
    border: 'none',
    borderTop: '1px solid #eee',
    background: 'none',
    color: '#0B7FC0',
    font: 'inherit',
    cursor: 'pointer',
    outlineOffset: '-4px',
    outlineColor: '#0B7FC0',
  },
} satisfies Record<string, Partial<CSSStyleDeclaration>>;

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: keyof typeof styles, text = '') {
  const made = document.createElement(tag);
  Object.assign(made.style, styles[style]);
  // Set as text, so any markup in a message is shown literally. Line breaks are kept by `pre-line`
  // in the style.
  made.textContent = text;
  return made;
}

export function showAlert(text: string, button = 'متوجه شدم'): Promise<void> {
  return new Promise((resolve) => {
    const dialog = element('dialog', 'dialog');
    dialog.dir = 'rtl';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', text);
    const close = element('button', 'button', button);
    close.type = 'button';
    close.onclick = () => dialog.close();
    dialog.append(element('p', 'text', text), close);
    // As on the phone, the back button closes the alert and leaves the screen behind it alone.
    const forgetBack = onBackButton(() => {
      // `onclose` is called a moment after the dialog has closed.
      if (!dialog.open) return false;
      dialog.close();
      return true;
    });
    dialog.onclose = () => {
      forgetBack();
      dialog.remove();
      resolve();
    };
    document.body.append(dialog);
    // Throws if the dialog isn't in the document yet, so it has to follow `append`.
    dialog.showModal();
  });
}
