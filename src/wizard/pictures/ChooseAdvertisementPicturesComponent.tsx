import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { refreshShown } from '../../advertisement/profile/requests';
import { advertisementShowRequest } from '../../advertisement/requests';
import { addSave, savesOf } from '../../core/http/saveOnNewest';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { useBackButton, useOnTopAgain, useRoute } from '../../core/navigation/screen';
import { isRouteOpen, topRoute } from '../../core/navigation/stack';
import { showModal } from '../../core/store/message';
import { type Thunk, useAppSelector, useAppStore } from '../../core/store/store';
import { useCopies } from '../../kit/pictureChoice/useCopies';
import { StepScreen } from '../../kit/steps/StepScreen';
import type { Picture } from '../../platform/media/pictures';
import { AdvertisementWizardTopBarComponent } from '../steps/AdvertisementWizardTopBarComponent';
import { doubtImages } from './actions';
import { ChooseImageDialogComponent } from './ChooseImageDialogComponent';
import { finishAdvertisement } from './finish';
import { QuotaModal } from './QuotaModal';
import { picturesPath } from './refill';
import {
  changeImagesSequence,
  orderWithMain,
  removeAdvertisementImagesRequest,
  rereadPictures,
  settlePictures,
  storeAdvertisementImagesRequest,
} from './requests';
import { AfterChooseImagesComponent } from './tiles/AfterChooseImagesComponent';
import { BeforeChooseImagesComponent } from './tiles/BeforeChooseImagesComponent';

/** The pictures of a home that the server already has. Every change is sent at once; the button only ends the step. */
export default function ChooseAdvertisementPicturesComponent() {
  const { dispatch, getState } = useAppStore();
  const { key, params } = useRoute<'AdvertisementSeventhStep'>();
  const { shouldUpdate = false } = params ?? {};
  const { images, storedOrder, imageSequenceIsFetching } = useAppSelector(
    (state) => state.advertisement.store.newImages,
  );
  const limit = useAppSelector((state) => state.advertisement.store.advertisement.max_number_of_pictures) ?? 25;
  const home = useAppSelector((state) => state.advertisement.store.storedHome);
  const [imagesAtStart] = useState(images);
  const [isPicking, setIsPicking] = useState(false);
  const [isPreparing, setIsPreparing] = useState(false);
  const calls = useRef<Promise<unknown>[]>([]);
  const savesOfPictures = () => home && savesOf(picturesPath(home.id));
  // If there is a later one, it comes from another edit of the same home.
  const lastSave = useRef(savesOfPictures());
  const finishesAfterSignIn = useRef(false);
  useCopies(images.map(({ uri }) => uri));

  useEffect(() => Keyboard.dismiss(), []);
  // A new home is already published, so the user can't go back to its details. In an edit, going back is possible once
  // all picked pictures are prepared.
  useBackButton(() => !shouldUpdate || isPreparing);
  // After an edit, the owner's page is refreshed once all calls have ended.
  useEffect(
    () => () => {
      if (!shouldUpdate || !home || !calls.current.length) return;
      Promise.all(calls.current).then(() => dispatch(refreshShown(home.id)));
    },
    [shouldUpdate, home, dispatch],
  );

  const isSignedIn = () => getState().auth.user !== null;
  const signedIn = (step: () => void) => (isSignedIn() ? step() : dispatch(createNavigate('QuickLogin')));
  const start = (call: (estateId: number) => Thunk<Promise<unknown>>) => {
    if (!home) return;
    calls.current.push(addSave(picturesPath(home.id), dispatch(call(home.estate.id))));
    lastSave.current = savesOfPictures();
  };
  const send = (call: Parameters<typeof start>[0]) => signedIn(() => start(call));

  /** Sends a picture. If the sign-in has expired, the picture stays in the list, and is sent after the next sign-in. */
  const store = (picture: Picture) => {
    start((estateId) => async () => {
      const isStored = await dispatch(storeAdvertisementImagesRequest(estateId, picture));
      // Once the step has closed, no tile shows the failure. After an expired sign-in, there is a message already.
      if (isStored || !isSignedIn() || isRouteOpen(getState(), key)) return;
      dispatch(showModal({ text: 'خطا در آپلود تصویر' }));
    });
    if (!isSignedIn() && topRoute(getState()).key === key) dispatch(createNavigate('QuickLogin'));
  };

  /** Sends the order of the pictures again if the server has not accepted it. */
  const settleOrder = () => {
    if (!storedOrder && !imageSequenceIsFetching) start(settlePictures);
  };

  const someWait = images.some(({ waitsForSignIn }) => waitsForSignIn);
  const finish = () => {
    if (!home) return dispatch(createNavigationGoBack());
    if (!shouldUpdate) {
      finishesAfterSignIn.current = !isSignedIn();
      return signedIn(() => {
        settleOrder();
        dispatch(finishAdvertisement(home));
      });
    }
    if (someWait && !isSignedIn()) return dispatch(createNavigate('QuickLogin'));
    if (!imageSequenceIsFetching) calls.current = [];
    settleOrder();
    dispatch(advertisementShowRequest(home.id, false));
    dispatch(createNavigationGoBack());
  };
  useOnTopAgain(() => {
    if (savesOfPictures() !== lastSave.current) dispatch(doubtImages());
    if (isSignedIn()) {
      if (finishesAfterSignIn.current && !someWait) finish();
      else send(settlePictures);
    }
    finishesAfterSignIn.current = false;
  });

  const isTravelling = images.some(({ status }) => status === 'upload' || status === 'remove');
  const textWithPictures = images === imagesAtStart ? 'ثبت نهایی' : 'ثبت و ادامه';
  const add = () =>
    signedIn(async () => {
      // The server may have a picture whose upload seems to have failed. Picked again, it would be published twice.
      if (home && !(await dispatch(rereadPictures(home.estate.id)))) return;
      setIsPicking(!isPreparing);
    });

  return (
    <StepScreen
      bar={<AdvertisementWizardTopBarComponent childTextHeader="آپلود تصاویر ملک" shouldUpdate={shouldUpdate} />}
      button={{
        text: images.length ? textWithPictures : 'ثبت آگهی بدون تصویر',
        isEnable: !isTravelling && !isPreparing,
        isGrey: !images.length,
        onPress: finish,
      }}
      isBusy={isPreparing}
    >
      {images.length ? (
        <AfterChooseImagesComponent
          entries={images}
          limit={limit}
          isBusy={isTravelling || imageSequenceIsFetching}
          onAdd={add}
          onRemove={(id) => send((estateId) => removeAdvertisementImagesRequest(estateId, id))}
          onChooseMain={(place) => {
            if (imageSequenceIsFetching) return;
            send((estateId) => changeImagesSequence(estateId, orderWithMain(images, place)));
          }}
        />
      ) : (
        <BeforeChooseImagesComponent onAdd={add} />
      )}
      <ChooseImageDialogComponent
        isVisible={isPicking}
        changeModalVisibility={setIsPicking}
        storeImageLength={images.length}
        maxPictureLength={limit}
        onBusyChange={setIsPreparing}
        storeImage={store}
      />
      <QuotaModal />
    </StepScreen>
  );
}
