import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deleteCopy } from '../../platform/media/copies';
import {
  type ChosenFile,
  choosePictures,
  cropPicture,
  type Picture,
  type PictureArea,
  type PictureSize,
  takePicture,
} from '../../platform/media/pictures';
import { showAlert } from '../../platform/notifications/alerts';
import { InterfaceDictionary } from '../../reference/dictionary';
import { PillButton } from '../buttons/PillButton';
import { DialogHeader } from '../dialogs/DialogHeader';
import { ModalLayer } from '../dialogs/ModalLayer';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { CropDialog } from './CropDialog';

/** One picture, cropped to a square: of a person, an agency or a document. */
interface OnePicture {
  isAdvertisement?: false;
  onChooseImages: (picture: Picture) => void;
}

/** Pictures of a home, as many as its advertisement may still have. */
interface AdvertisementPictures {
  isAdvertisement: true;
  /** How many it has already, and how many it may have. */
  storeImageLength: number;
  maxPictureLength: number;
  storeImage: (picture: Picture) => void;
  /** Called when the user has chosen more than that. */
  setImageLimit: () => void;
  /** True while pictures are being chosen and prepared for `storeImage`. */
  onBusyChange: (isBusy: boolean) => void;
}

type ImageSourceDialogProps = (OnePicture | AdvertisementPictures) & {
  isVisible: boolean;
  /** Called with false when the dialog should close: the parent then has to clear `isVisible`. */
  changeModalVisibility: (isVisible: boolean) => void;
};

/** The sizes of a cropped picture, in pixels. */
const square: PictureSize = { width: 600, height: 600 };
const homeShape: PictureSize = { width: 1200, height: 1100 };

/** Stores as many pictures as are allowed, each as soon as it is ready. Throws the first failure after the last one. */
async function storeEach(home: AdvertisementPictures, files: ChosenFile[]) {
  const room = Math.max(0, home.maxPictureLength - home.storeImageLength);
  if (files.length > room) home.setImageLimit();
  for (const file of files.slice(room)) file.discard?.();
  const failures: unknown[] = [];
  for (const file of files.slice(0, room)) {
    await file.prepare().then(home.storeImage, (error) => failures.push(error));
  }
  if (failures.length) throw failures[0];
}

async function tellFailure(error: unknown) {
  if (error instanceof Error && error.message) await showAlert(error.message);
  await showAlert('خطا در انتخاب تصویر');
}

/** Takes a picture with the camera, or from the gallery. A single picture can be cropped. */
export function ImageSourceDialogComponent(props: ImageSourceDialogProps) {
  const { isVisible, isAdvertisement = false, changeModalVisibility } = props;
  const { width } = useScreen();
  const [uncut, setUncut] = useState<Picture | null>(null);
  const shape = isAdvertisement ? homeShape : square;
  const close = () => changeModalVisibility(false);
  const isOpen = useRef(true);
  useEffect(
    () => () => {
      isOpen.current = false;
    },
    [],
  );

  /** Opens the crop dialog. If the form has closed meanwhile, the picture is deleted instead. */
  const offerCut = (picture: Picture) => (isOpen.current ? setUncut(picture) : deleteCopy(picture.path));

  const attempt = (work: () => Promise<void>) => {
    const tellBusy = props.isAdvertisement ? props.onBusyChange : undefined;
    tellBusy?.(true);
    work()
      .finally(() => tellBusy?.(false))
      .catch(tellFailure);
  };

  const fromGallery = () => {
    close();
    attempt(async () => {
      const files = await choosePictures({ multiple: isAdvertisement });
      if (props.isAdvertisement) await storeEach(props, files);
      else if (files.length) offerCut(await files[0].prepare());
    });
  };

  const fromCamera = () => {
    close();
    attempt(async () => {
      const picture = await takePicture();
      if (picture) offerCut(picture);
    });
  };

  const cut = (picture: Picture, area: PictureArea) => {
    setUncut(null);
    attempt(async () => {
      const prepare = () => cropPicture(picture, area, shape);
      if (props.isAdvertisement) return storeEach(props, [{ prepare, discard: () => deleteCopy(picture.path) }]);
      const part = await prepare();
      props.onChooseImages(part);
      // A form that has closed no longer deletes its pictures.
      if (!isOpen.current) deleteCopy(part.path);
    });
  };

  const { choose_picture, choose_picture_from_gallery, take_photo } = InterfaceDictionary;
  return (
    <>
      <ModalLayer isOpen={isVisible} onClose={close} label={choose_picture.fa} boxStyle={{ width: width - 100 }}>
        <DialogHeader title={choose_picture.fa} onClose={close} />
        <View style={styles.sources}>
          <PillButton label={choose_picture_from_gallery.fa} width={200} color={colors.blue} onPress={fromGallery} />
          <PillButton label={take_photo.fa} width={200} color={colors.blue} onPress={fromCamera} />
        </View>
      </ModalLayer>
      {uncut && (
        <CropDialog picture={uncut} shape={shape} onCrop={(area) => cut(uncut, area)} onCancel={() => setUncut(null)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  sources: { alignItems: 'center', gap: 15, paddingTop: 15, paddingBottom: 30 },
});
