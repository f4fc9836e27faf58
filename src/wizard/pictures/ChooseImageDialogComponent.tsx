/*
 * Joins the picker of picture sources with a message about the limit. The picker calls
 * `setImageLimit` when the choice exceeds it, which opens the message.
 */
import { useState } from 'react';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { ImageSourceDialogComponent } from '../../kit/pictureChoice/ImageSourceDialogComponent';
import type { Picture } from '../../platform/media/pictures';
import { toPersianDigits } from '../../rules/digits';

/**
 * The props are spread into the picker as they are, so a renamed one must be renamed there too.
 */
interface ChooseImageDialogProps {
  isVisible: boolean;
  changeModalVisibility: (isVisible: boolean) => void;
  storeImageLength: number;
  maxPictureLength: number;
  storeImage: (picture: Picture) => void;
  onBusyChange: (isBusy: boolean) => void;
}

/** Picks pictures of a home, and says so when there was no room for all of them. */
export function ChooseImageDialogComponent(props: ChooseImageDialogProps) {
  // Kept apart from `isVisible`, so the message can stay open after the picker has closed.
  const [isOverLimit, setIsOverLimit] = useState(false);
  return (
    <>
      <ImageSourceDialogComponent {...props} isAdvertisement setImageLimit={() => setIsOverLimit(true)} />
      <InfoModalComponent
        visibility={isOverLimit}
        titleText="خطا در محدودیت انتخاب تصویر"
        text={`سقف انتخاب مجاز عکس برای یک آگهی ${toPersianDigits(String(props.maxPictureLength))} عدد است.`}
        onHide={() => setIsOverLimit(false)}
      />
    </>
  );
}
