/*
 * Lists the server calls that the wizard for homes makes, split into those that save and those
 * that read. Each row joins an account, a call, the steps that lead up to it, the steps that send
 * it and a condition that holds once it has worked. Rows that change a saved home share the
 * builders below, which load home 501 and open one step of the wizard on it.
 */
import { shownAdvertisement } from '../../advertisement/reducer';
import { advertisementShowRequest } from '../../advertisement/requests';
import { createNavigate } from '../../core/navigation/actions';
import type { Session } from '../../testing/session';
import * as changes from '../../wizard/record/changes';
import { navigateToFifthStep, navigateToSeventhStep, navigateToSixthStep } from '../../wizard/start';
import { type Calls, isOn, NEXT, OWNER, run, type Step } from './row';

/**
 * The types, the application and the location go into the record through actions, and the
 * navigation comes last among them, so the sixth step opens on a record that already has them.
 */
const details: Step[] = [
  run(
    changes.createChangeAdvertisementTypeIdAction(1),
    changes.createChangeEstateTypeIdAction(1),
    changes.createChangeApplicationIdsAction([{ id: 1 }]),
    changes.createChangeEstateLocationAction({ latitude: 35.79, longitude: 51.43 }),
    createNavigate('AddAdvertisementSixthStep'),
  ),
  [/^متراژ/, '85'],
  [/^قیمت فروش کل/, '9000000000'],
];

/**
 * The second step is a function because the home is in the store only after the first step has
 * loaded it. The `!` relies on that order.
 */
const edit = (openStep: typeof navigateToSixthStep): Step[] => [
  run(advertisementShowRequest(501, false)),
  ({ store }) => store.dispatch(openStep(shownAdvertisement(store.getState())!)),
];

/**
 * These are the pictures the wizard works on, while `firstAtStart` reads the home as it was
 * loaded. Comparing the two shows a change of the first picture.
 */
const pictures = ({ store }: Session) => store.getState().advertisement.store.newImages.images;
const storedPictures = ({ server }: Session) => server.state.advertisements.get(501)!.estate.files;
const firstShown = (app: Session) => pictures(app)[0].id;
const firstAtStart = ({ store }: Session) => shownAdvertisement(store.getState())!.estate.files[0].id;
const pick = ['افزودن عکس', 'انتخاب عکس از گالری'];

const owner = { account: OWNER, outlivesSignIn: true };
/**
 * Leaves out `open`, which each row adds, since the rows differ only in the step they edit.
 */
const update = { ...owner, call: 'PUT /api/advertisement/501', send: [NEXT], done: isOn('Home') };
const changedArea: Step[] = [...edit(navigateToSixthStep), [/^متراژ/, '90']];
const beginEdit = ['ویرایش', 'ویرایش مشخصات آگهی'];
const onPictures = { ...owner, open: edit(navigateToSeventhStep) };

export const wizard: Calls = {
  saves: {
    'publishing a home': {
      ...owner,
      call: 'POST /api/advertisement',
      open: details,
      send: [NEXT],
      done: isOn('AdvertisementSeventhStep'),
    },
    'changing its details': { ...update, open: changedArea },
    'changing its address': { ...update, open: [...edit(navigateToFifthStep), [/^جزئیات آدرس/, 'کوچه یاس']] },
    'adding a picture': {
      ...onPictures,
      call: /file\/attach$/,
      send: pick,
      again: ['حذف تصویر', ...pick],
      toldBy: 'خطا در آپلود تصویر',
      // The last picture in the wizard must carry the id of the last file that the server holds
      // for the home.
      done: (app) => pictures(app).at(-1)!.id === storedPictures(app).at(-1)!.id,
    },
    'removing a picture': {
      ...onPictures,
      call: /file\/remove$/,
      send: ['حذف تصویر اصلی'],
      // With pictures 7 and 8, removing 7 leaves 8 in front, and 8 differs from the 7 of the
      // loaded home.
      done: (app) => firstShown(app) !== firstAtStart(app),
      readsNoAnswer: true,
    },
    'choosing the main picture': {
      ...owner,
      call: /update-sequence$/,
      open: [...edit(navigateToSeventhStep), 'تغییر تصویر اصلی'],
      send: ['انتخاب'],
      done: (app) => firstShown(app) !== firstAtStart(app),
      readsNoAnswer: true,
    },
  },
  reads: {
    'a home for its edit': {
      ...owner,
      call: 'GET /api/advertisement/501',
      open: [run(advertisementShowRequest(501))],
      send: beginEdit,
      again: beginEdit,
      done: isOn('AddAdvertisementSixthStep'),
    },
    'a home before a change of it is saved': {
      ...owner,
      call: 'GET /api/advertisement/501',
      open: changedArea,
      send: [NEXT],
      again: [NEXT],
      done: isOn('Home'),
    },
    'the neighbourhoods of a city': {
      ...owner,
      call: 'GET /api/region',
      open: [run(createNavigate('SearchCityAndRegionFirstStep', { redirect_to: 'AddAdvertisementFifthStep' }))],
      send: ['تهران'],
      done: 'آرژانتین (تهران)',
    },
  },
};
