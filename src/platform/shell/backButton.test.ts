// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { onBackButton } from './backButton';

/** Simulates the browser's back button. */
async function goBack() {
  // `history.back` returns before the entry has changed. This listener is added after the one of
  // `onBackButton`, so the handlers have run once it resolves.
  const gone = new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }));
  history.back();
  await gone;
}

test('the newest handler is called first, and the page is left when none handles the press', async () => {
  const asked: string[] = [];
  let open = true;
  const forgetScreen = onBackButton(() => {
    asked.push('screen');
    return false;
  });
  const forgetDialog = onBackButton(() => {
    asked.push('dialog');
    return open;
  });

  await goBack();
  await goBack();
  // The dialog handled both presses, so the screen wasn't asked, and the entry was added again in
  // between.
  expect(asked).toEqual(['dialog', 'dialog']);

  const leave = vi.spyOn(history, 'back');
  open = false;
  await goBack();
  expect(asked.slice(2)).toEqual(['dialog', 'screen']);
  // One call comes from `goBack`, the other from the code that leaves the page.
  expect(leave).toHaveBeenCalledTimes(2);

  forgetDialog();
  forgetScreen();
});
