/*
 * Opens the dialogs as a parent would, by changing a flag between renders, and checks which
 * callbacks run, in what order, and whether the dialog is gone afterwards. Most cases render
 * closed first and open with a second render, because several of these dialogs can't be open at
 * their first one. Closing is awaited, since a dialog may outlast the press that closes it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { describe, expect, test, vi } from 'vitest';
import { createStore } from '../../app/store';
import { createNavigate } from '../../core/navigation/actions';
import { tabNames } from '../../core/navigation/routes';
import { press, renderWithStore } from '../../testing/screens';
import { ConfirmModalComponent } from './ConfirmModalComponent';
import { ButtonGroupSelection } from './choice/ButtonGroupSelection';
import { ListChoiceModalComponent } from './choice/ListChoiceModalComponent';
import { MultiOption } from './choice/MultiOption';
import { SortingModalComponent } from './choice/SortingModalComponent';
import { InfoModalComponent } from './InfoModalComponent';
import { ModalLayer } from './ModalLayer';
import { RegisterModalComponent } from './signIn/RegisterModalComponent';
import { YesNoModal } from './YesNoModal';

/**
 * The check of `pointer-events` is switched off so that the click is also tried on an overlay that
 * takes no touches.
 */
const pressOutside = () => userEvent.click(screen.getByTestId('outside'), { pointerEventsCheck: 0 });
/**
 * `queryByRole` gives null where `getByRole` would throw, so a missing dialog can be tested too.
 */
const isOpen = () => screen.queryByRole('dialog') !== null;

describe.each([
  ['ConfirmModalComponent', ConfirmModalComponent],
  ['YesNoModal', YesNoModal],
])('%s', (_, Question) => {
  function open() {
    // One shared list records the order of the callbacks, which separate mocks would not show.
    const calls: string[] = [];
    const hear = (name: string) => () => calls.push(name);
    const question = (isVisible: boolean) => (
      <Question
        isVisible={isVisible}
        text="حذف شود؟"
        onPressYes={hear('yes')}
        onPressNo={hear('no')}
        onHide={hear('hide')}
      />
    );
    // Opening takes two renders here, as `ConfirmModalComponent` ignores a flag that is set at the
    // first.
    const { rerender } = render(question(false));
    rerender(question(true));
    return { calls, renderAgain: (isVisible: boolean) => rerender(question(isVisible)) };
  }

  // An answer is reported before `hide`; the ways that give no answer report `hide` alone.
  test.each([
    ['yes', () => press('بله'), ['yes', 'hide']],
    ['no', () => press('خیر'), ['no', 'hide']],
    ['a touch outside', pressOutside, ['hide']],
    ['Escape', () => userEvent.keyboard('{Escape}'), ['hide']],
    ['the back button', async () => history.back(), ['hide']],
  ])('%s closes it and then reports', async (_way, close, reported) => {
    const { calls } = open();
    await close();
    // Going back in the history takes effect later, so the calls can't be compared right after
    // `close`.
    await waitFor(() => expect(calls).toEqual(reported));
    await waitFor(() => expect(isOpen()).toBe(false));
  });

  test('it opens again at the next render of a parent that has not cleared its flag', async () => {
    const { renderAgain } = open();
    await pressOutside();
    await waitFor(() => expect(isOpen()).toBe(false));
    // The flag was true all along. A new render is enough to open the dialog again, which is why a
    // parent should clear its flag in `onHide`.
    renderAgain(true);
    expect(isOpen()).toBe(true);
    renderAgain(false);
    expect(isOpen()).toBe(false);
  });
});

test('of the two questions, only that of the explore screens can be open at its first render', () => {
  const { unmount } = render(<ConfirmModalComponent isVisible />);
  expect(isOpen()).toBe(false);
  // `isOpen` searches the whole document, so the first question has to go before the second is
  // tested.
  unmount();
  render(<YesNoModal isVisible />);
  expect(isOpen()).toBe(true);
});

test('the button to sign up opens the profile tab', async () => {
  const store = createStore();
  // Starting from another page makes sure that the final route comes from the press.
  store.dispatch(createNavigate('Messages'));
  const onHide = vi.fn();
  const dialog = (isVisible: boolean) => <RegisterModalComponent registerModalVisibility={isVisible} onHide={onHide} />;
  const { rerender } = renderWithStore(store, dialog(false));
  rerender(dialog(true));
  await press('ثبت نام');
  // The index is looked up by name, so the test doesn't depend on the order of the tabs.
  expect(store.getState().nav.routes).toMatchObject([{ routeName: 'Home', index: tabNames.indexOf('Profile') }]);
  // One press leads to two calls, so the parent's handler must bear being repeated.
  expect(onHide).toHaveBeenCalledTimes(2);
});

test('a message stays open until the user closes it', async () => {
  const onDismiss = vi.fn();
  const onHide = vi.fn();
  const message = (visibility: boolean) => (
    <InfoModalComponent visibility={visibility} onDismiss={onDismiss} onHide={onHide} />
  );
  const { rerender } = render(message(false));
  rerender(message(true));
  // `InfoModalComponent` turns false into undefined, so clearing the flag doesn't close the
  // message.
  rerender(message(false));
  expect(isOpen()).toBe(true);
  await press('متوجه شدم');
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(onDismiss).toHaveBeenCalledOnce();
  expect(onHide).toHaveBeenCalledOnce();
});

test.each([true, false])('a closing dialog takes the second tap of a double tap, but no later one', async (fadesIn) => {
  // Motion must count as allowed, or the dialog would close without a fade. With `fadesIn` false
  // it still fades out, as `!isOpen` alone asks for that.
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  vi.useFakeTimers();
  const dialog = (isOpen: boolean) => (
    <ModalLayer isOpen={isOpen} fadesIn={fadesIn} onClose={() => rerender(dialog(false))}>
      {null}
    </ModalLayer>
  );
  const { rerender } = render(dialog(true));
  fireEvent.click(screen.getByTestId('outside'), { detail: 1, clientX: 200, clientY: 300 });
  const takesTaps = () => screen.queryByTestId('doubleTapCover') !== null;
  // At 250 ms the cover is still there; 50 ms later, at 300, it must be gone. `act` lets React
  // apply what the timers set.
  await act(() => vi.advanceTimersByTimeAsync(250));
  expect(takesTaps()).toBe(true);
  // A tap further away can't be the second one.
  const { left, top, width, height } = screen.getByTestId('doubleTapCover').style;
  // The cover is a square of 80 around the tap: 200 − 40 = 160 from the left and 300 − 40 = 260
  // from the top.
  expect([left, top, width, height]).toEqual(['160px', '260px', '80px', '80px']);
  await act(() => vi.advanceTimersByTimeAsync(50));
  expect(takesTaps()).toBe(false);
  // Later tests wait on real timers, so the fake ones must not remain.
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a choice that re-renders its parent at once still closes the list', async () => {
  // Stands for the parent's state. `onHide` clears it, and each `renderAgain` passes on its
  // current value.
  let flag = false;
  const onHide = vi.fn(() => {
    flag = false;
  });
  // `renderAgain` is defined further down, which works because this runs at the press and not
  // before.
  const onPress = vi.fn(() => renderAgain());
  const list = () => (
    <ListChoiceModalComponent isVisible={flag} data={[{ text: 'حذف', fontSize: 12, onPress }]} onHide={onHide} />
  );
  const { rerender } = render(list());
  const renderAgain = () => rerender(list());
  flag = true;
  renderAgain();
  await press('حذف');
  expect(onPress).toHaveBeenCalledOnce();
  expect(onHide).toHaveBeenCalledOnce();
  await waitFor(() => expect(isOpen()).toBe(false));
});

describe('an order for a list', () => {
  // `getByRole` throws unless exactly one radio button is checked, so this also proves that there
  // is a single tick.
  const chosen = () => screen.getByRole('radio', { checked: true }).textContent;

  test('moves its tick at once, and stays open until its parent closes it', async () => {
    const calls: unknown[] = [];
    render(
      <SortingModalComponent
        isVisible
        sortingTypes={[
          { id: 1, title: 'جدیدترین' },
          { id: 2, title: 'ارزان‌ترین' },
        ]}
        selectedSortingTypeId={1}
        onChangeSortingType={(id) => calls.push(id)}
        onClose={() => calls.push('close')}
      />,
    );
    await userEvent.click(screen.getByRole('radio', { name: 'ارزان‌ترین' }));
    await pressOutside();
    // The one 'close' comes from the choice. The press outside adds none, as this dialog sets
    // `closesOutside` to false.
    expect(calls).toEqual([2, 'close']);
    expect(chosen()).toContain('ارزان‌ترین');
  });

  test('on the explore screens keeps its tick at the choice of its parent', async () => {
    const onClose = vi.fn();
    const data = [
      { id: 'new', fa: 'جدیدترین' },
      { id: 'cheap', fa: 'ارزان‌ترین' },
    ];
    render(<MultiOption isVisible title="مرتب سازی" data={data} selectedSortingType="new" onClose={onClose} />);
    await userEvent.click(screen.getByRole('radio', { name: 'ارزان‌ترین' }));
    // The parent here never passes a new selection, so the tick stays at 'new'.
    expect(chosen()).toContain('جدیدترین');
    await pressOutside();
    // Once for the choice and once for the press outside.
    expect(onClose).toHaveBeenCalledTimes(2);
  });
});

test('a selection field shows three of its choices and reports ids, or null when none is left', async () => {
  // The index becomes the id, so the ids run from 0 to 3 and include 0, which a truthiness check
  // would lose.
  const data = ['یک', 'دو', 'سه', 'چهار'].map((fa, id) => ({ id, fa }));
  const onChange = vi.fn();
  // The ids are given backwards, yet the field lists the labels in the order of `data`. The fourth
  // is cut to dots.
  const { rerender } = render(<ButtonGroupSelection data={data} isMultiSelect selectedItemIds={[3, 2, 1, 0]} />);
  expect(screen.getByText('یک، دو، سه،...')).toBeTruthy();

  rerender(<ButtonGroupSelection title="طبقه" data={data} selectedItemIds={[1]} onChange={onChange} />);
  await press('طبقه دو');
  // Pressing the choice that is already selected clears it, which leaves none and reports null.
  await userEvent.click(screen.getByRole('radio', { name: 'دو' }));
  expect(onChange).toHaveBeenCalledWith(null);
});
