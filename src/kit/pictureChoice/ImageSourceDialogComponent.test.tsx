/*
 * Follows pictures from the source dialog to the form, with the camera, gallery, cropping, alerts
 * and file deletion all mocked. One group of tests covers a home, which takes several pictures up
 * to a limit; the other covers a single picture that passes through the crop dialog. Several tests
 * hold a promise open and unmount the form first, to check that a late picture's file gets
 * deleted.
 */
import { cleanup, render, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { deleteCopy } from '../../platform/media/copies';
import { choosePictures, cropPicture, type Picture, takePicture } from '../../platform/media/pictures';
import { showAlert } from '../../platform/notifications/alerts';
import { press } from '../../testing/screens';
import { ImageSourceDialogComponent } from './ImageSourceDialogComponent';

// Mocked without a factory, so these functions return undefined until a test gives them a result.
vi.mock('../../platform/media/copies');
vi.mock('../../platform/media/pictures');
vi.mock('../../platform/notifications/alerts');

// Unmounting comes first because it can itself call `deleteCopy`, as an open crop dialog does. The
// reset then wipes that call along with the results set by the test.
afterEach(() => {
  cleanup();
  vi.resetAllMocks();
});

const picture = (path: string): Picture => ({ path, size: 1000, mime: 'image/jpeg', width: 1200, height: 800 });
/**
 * A chosen file as the gallery returns it: nothing is prepared until `prepare` is called, and
 * `discard` gives up a file that isn't wanted.
 */
const file = (path: string) => ({ prepare: vi.fn(async () => picture(path)), discard: vi.fn() });
const gallery = 'انتخاب عکس از گالری';

/**
 * The limit is fixed at 25, so `storeImageLength` decides how much room is left.
 */
function openForHome(storeImageLength: number) {
  const told = { storeImage: vi.fn(), setImageLimit: vi.fn(), changeModalVisibility: vi.fn(), onBusyChange: vi.fn() };
  render(
    <ImageSourceDialogComponent isVisible isAdvertisement {...told} {...{ storeImageLength }} maxPictureLength={25} />,
  );
  // A function, so that it reads the calls made up to the moment it is called.
  return { ...told, stored: () => told.storeImage.mock.calls.map(([{ path }]) => path) };
}

function openForOne() {
  const onChooseImages = vi.fn();
  render(<ImageSourceDialogComponent isVisible changeModalVisibility={() => {}} onChooseImages={onChooseImages} />);
  return onChooseImages;
}

it('takes only as many pictures of a home as are still allowed, and reports that there were more', async () => {
  const files = ['a', 'b', 'c', 'd'].map(file);
  vi.mocked(choosePictures).mockResolvedValue(files);
  // Leaves room for 25 - 23 = 2 of the four files.
  const { stored, setImageLimit, changeModalVisibility } = openForHome(23);
  await press(gallery);
  expect(changeModalVisibility).toHaveBeenCalledWith(false);
  expect(setImageLimit).toHaveBeenCalledTimes(1);
  expect(stored()).toEqual(['a', 'b']);
  expect(files[2].prepare).not.toHaveBeenCalled();
  // Files that are stored must not be discarded; the two beyond the limit are discarded once each.
  expect(files.map(({ discard }) => discard.mock.calls.length)).toEqual([0, 0, 1, 1]);
});

// A failed file doesn't stop the loop, so "b" is stored although the file before it was broken.
// Only the first failure is thrown at the end, and it leads to two alerts: its own message, then
// the general one.
it('leaves out only the files that are not pictures, and reports them once', async () => {
  const broken = { prepare: () => Promise.reject(new Error('این فایل، عکس نیست.')) };
  vi.mocked(choosePictures).mockResolvedValue([file('a'), broken, file('b'), broken]);
  const { stored, onBusyChange } = openForHome(0);
  await press(gallery);
  await waitFor(() =>
    expect(vi.mocked(showAlert).mock.calls).toEqual([['این فایل، عکس نیست.'], ['خطا در انتخاب تصویر']]),
  );
  expect(stored()).toEqual(['a', 'b']);
  // The busy state has to end after a failure too, or the form would go on waiting.
  expect(onBusyChange).toHaveBeenLastCalledWith(false);
});

it('takes the last allowed picture without a message', async () => {
  vi.mocked(choosePictures).mockResolvedValue([file('a')]);
  // Room for 25 - 24 = 1 picture, which one file fills without exceeding.
  const { stored, setImageLimit } = openForHome(24);
  await press(gallery);
  expect(stored()).toEqual(['a']);
  expect(setImageLimit).not.toHaveBeenCalled();
});

it('passes on a single picture as the user has cropped it', async () => {
  vi.mocked(takePicture).mockResolvedValue(picture('whole'));
  vi.mocked(cropPicture).mockResolvedValue(picture('cut'));
  const onChooseImages = openForOne();
  await press('گرفتن عکس');
  await press('تایید');
  await waitFor(() => expect(onChooseImages).toHaveBeenCalledWith(picture('cut')));
  // The area depends on the screen's size, so any value passes. The size must be the square one,
  // not that of a home.
  expect(cropPicture).toHaveBeenCalledWith(picture('whole'), expect.anything(), { width: 600, height: 600 });
});

// The delay sits in a different place in each case: the gallery answers at once but its file is
// slow to prepare, while the camera itself is slow.
it.each<[string, (late: Promise<Picture>) => unknown, string]>([
  ['chosen', (late) => vi.mocked(choosePictures).mockResolvedValue([{ prepare: () => late }]), gallery],
  ['taken', (late) => vi.mocked(takePicture).mockReturnValue(late), 'گرفتن عکس'],
])('deletes a picture that was %s when its form has closed before it is ready', async (_, prepare, source) => {
  // Replaced by the promise's `resolve`, which lets the test decide when the picture is ready.
  let finish = (_late: Picture) => {};
  prepare(new Promise((resolve) => (finish = resolve)));
  openForOne();
  await press(source);
  // Unmounts the form while the picture is pending, so `offerCut` finds it closed and deletes the
  // file instead of opening the crop dialog.
  cleanup();
  finish(picture('late'));
  await waitFor(() => expect(deleteCopy).toHaveBeenCalledWith('late'));
});

it('deletes a cropped picture that is ready only after its form has closed, once it has been passed on', async () => {
  let finish = (_late: Picture) => {};
  vi.mocked(takePicture).mockResolvedValue(picture('whole'));
  vi.mocked(cropPicture).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const onChooseImages = openForOne();
  await press('گرفتن عکس');
  await press('تایید');
  // Here the user has already confirmed, so cropping goes on without the form. The result is still
  // passed on, and then deleted because the form no longer looks after it.
  cleanup();
  finish(picture('cut'));
  await waitFor(() => expect(deleteCopy).toHaveBeenCalledWith('cut'));
  expect(onChooseImages).toHaveBeenCalledWith(picture('cut'));
});

it('shows no message when the user chooses nothing, but one when choosing fails', async () => {
  // The first press gets an empty list, which counts as a cancelled choice, and the second gets an
  // error.
  vi.mocked(choosePictures).mockResolvedValueOnce([]).mockRejectedValueOnce(new Error('این فایل، عکس نیست.'));
  const onChooseImages = openForOne();
  await press(gallery);
  expect(showAlert).not.toHaveBeenCalled();
  await press(gallery);
  await waitFor(() =>
    expect(vi.mocked(showAlert).mock.calls).toEqual([['این فایل، عکس نیست.'], ['خطا در انتخاب تصویر']]),
  );
  expect(onChooseImages).not.toHaveBeenCalled();
});
