import type { BackHandlerFunction } from './backButton';

export type { BackHandlerFunction };

const handlers: BackHandlerFunction[] = [];
const INSIDE = 'inside the app';

/**
 * The page keeps one history entry above the one it was opened with. The browser's back button takes that entry
 * away, which tells of the press; when a handler dealt with it, the entry is put back for the next press.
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
  // A page that was the first of its tab has nowhere to leave to, and goes on with the next touch.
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
