/*
 * Checks that a dialog doesn't lose its texts while it fades out, once for the message in the
 * store and once for a question that gets its text as a prop.
 */
import { act, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { hideModal, showModal } from '../core/store/message';
import { YesNoModal } from '../kit/dialogs/YesNoModal';
import { renderWithStore } from '../testing/screens';
import { GlobalModalComponent } from './GlobalModalComponent';
import { createStore } from './store';

// With this, dialogs fade out. In jsdom an animation never ends, so their texts can be read during it.
vi.stubGlobal('matchMedia', () => ({ matches: true }));

it('keeps its texts while it fades out, and the next message starts with the default ones', async () => {
  const store = createStore();
  renderWithStore(store, <GlobalModalComponent />);
  act(() => void store.dispatch(showModal({ titleText: 'خبر', text: 'آگهی شما تایید شد' })));
  // The box comes from a dynamic import, so the first message has to be awaited.
  await screen.findByText('خبر');
  act(() => void store.dispatch(hideModal()));
  expect(document.body.textContent).toContain('خبرآگهی شما تایید شد');
  act(() => void store.dispatch(showModal({ text: 'نشد' })));
  // This message has no title, so the default one must replace the title of the message before.
  screen.getByText('خطا');
});

it('a question keeps its text while it fades out', () => {
  const { rerender } = renderWithStore(createStore(), <YesNoModal isVisible={false} />);
  rerender(<YesNoModal isVisible text="حذف شود؟" />);
  // The text goes away together with the visibility, so the dialog has to remember it.
  rerender(<YesNoModal isVisible={false} />);
  screen.getByText('حذف شود؟');
});
