import { act, fireEvent } from '@testing-library/react';
import { vi } from 'vitest';
import type { MapProps } from '../../platform/map/types';
import { eventually } from '../../testing/eventually';
import type { Session } from '../../testing/session';
import type { Step, Text } from './row';

// CSS selectors, since `getByRole` computes styles, which is slow for so many screens.
const controls = ['button', 'tab', 'radio', 'checkbox', 'switch'].map((role) => `[role=${role}]`).join();
const fields = 'input, textarea';

const nameOf = (element: Element) => element.getAttribute('aria-label') ?? element.textContent;
const fits = (text: Text, found: string) => (typeof text === 'string' ? found.trim() === text : text.test(found));

const onShow = <Found extends Element>(selector: string, within: ParentNode = document.body) =>
  [...within.querySelectorAll<Found>(selector)].filter((element) => !element.closest('[aria-hidden=true]'));

/** The addresses that the app has opened in new windows. */
export const openedPages: string[] = [];

/** The map is replaced by its props. The rows call these to move it. */
export const map = { props: {} as MapProps };

export const dialogs = () => onShow('[aria-modal=true]');
/** Only loaders with a name. Those of pictures have none, and never end, since pictures don't load here. */
export const loaders = () => onShow('[role=progressbar][aria-label]').map(nameOf);
export const typed = () => onShow<HTMLInputElement>(fields).map(({ value }) => value);
export const sees = (text: Text) =>
  onShow('[dir], [aria-label]').some((element) => fits(text, element.textContent) || fits(text, nameOf(element)));

/** The elements that the user can press: only those of the topmost dialog, if one is open. */
const inReach = (selector: string) => onShow(selector, dialogs().at(-1)).filter((one) => one.ariaDisabled !== 'true');
export const controlNames = () => inReach(controls).map(nameOf);

const find = (selector: string, name: Text) =>
  eventually(() => {
    const found = inReach(selector).find((one) => fits(name, nameOf(one)));
    if (!found) throw new Error(`${name} is not among: ${inReach(selector).map(nameOf).join(' | ')}`);
    return found;
  });

export const findControl = (name: Text) => find(controls, name);

export async function take(app: Session, step: Step) {
  if (typeof step === 'function') await act(async () => void step(app));
  else if (Array.isArray(step)) fireEvent.change(await find(fields, step[0]), { target: { value: step[1] } });
  else fireEvent.click(await findControl(step));
}

/** Presses the control of a step again, if it is still enabled. */
export const pressAgain =
  (step?: Step): Step =>
  () => {
    if (typeof step !== 'string' && !(step instanceof RegExp)) return;
    const control = inReach(controls).find((one) => fits(step, nameOf(one)));
    if (control) fireEvent.click(control);
  };

/** Waits until the screens have loaded and all calls have ended, those that follow from others too. */
export async function settle({ server }: Session) {
  let calls: number;
  do {
    calls = server.calls.length;
    await act(() => vi.dynamicImportSettled());
    await act(async () => {
      await server.answered();
      await vi.advanceTimersByTimeAsync(0);
    });
  } while (server.calls.length > calls);
}
