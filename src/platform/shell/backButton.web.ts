import type { BackHandlerFunction } from './backButton';

export type { BackHandlerFunction };

const handlers: BackHandlerFunction[] = [];
const INSIDE = 'inside the app';

/**
 * Adds a history entry above the one with which the page was opened. The browser's back button removes it, and this is
 * how a press is noticed. If a handler has handled the press, the entry is added again for the next one.
 */
function enter() {
  if (history.state !== INSIDE) history.pushState(INSIDE, '');
}

function onLeftEntry() {
  if (history.state === INSIDE) return;
  const dealtWith = [...handlers].reverse().some((handler) => handler());
  if (dealtWith) enter();
  else history.back();
}

function listen() {
  enter();
  window.addEventListener('popstate', onLeftEntry);
  // If the page is the first one of its tab, it can't be left. Then the entry is added again at the next touch or key.
  for (const touch of ['pointerdown', 'keydown']) window.addEventListener(touch, enter, true);
}

export function onBackButton(handler: BackHandlerFunction): () => void {
  if (!handlers.length) {
    if (!listening) listen();
    listening = true;
  }
  handlers.push(handler);
  return () => {
    const at = handlers.lastIndexOf(handler);
    if (at >= 0) handlers.splice(at, 1);
  };
}

let listening = false;
