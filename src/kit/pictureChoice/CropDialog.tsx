/*
 * Shows a picture behind a fixed frame, lets the user move and zoom it, and reports the part
 * inside the frame. `usePlacement` holds the offset and zoom; the drawing below and `areaInFrame`
 * both work from that one placement, so what is seen is what is cropped. The dialog also owns the
 * picture's file until the user confirms: closing it in another way deletes the file.
 */
import { useEffect, useRef } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import { deleteCopy } from '../../platform/media/copies';
import type { Picture, PictureArea, PictureSize } from '../../platform/media/pictures';
import { strings } from '../../reference/exploreTexts';
import { Touchable } from '../buttons/Touchable';
import { ModalLayer } from '../dialogs/ModalLayer';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { areaInFrame, MAX_ZOOM, scaleOf } from './crop';
import { usePlacement } from './usePlacement';

const TITLE = 'برش عکس';
const HINT = 'عکس را جابجا کنید تا بخش دلخواه در کادر قرار گیرد';
/**
 * The buttons pass this factor and its inverse, 1.25 and 0.8, so one press of each multiplies to
 * 1.
 */
const STEP = 1.25;
/** The height of everything above and below the frame, with margins. */
const REST_HEIGHT = 290;

interface CropDialogProps {
  picture: Picture;
  /** The size of the cropped picture, which also gives the frame its shape. */
  shape: PictureSize;
  /**
   * Gets the area, not a new picture. From this call on, the receiver is responsible for the
   * original file.
   */
  onCrop: (area: PictureArea) => void;
  onCancel: () => void;
}

/** Lets the user choose the part of a picture to keep. */
export function CropDialog({ picture, shape, onCrop, onCancel }: CropDialogProps) {
  const screen = useScreen();
  // The largest width that leaves 60 at the sides and `REST_HEIGHT` above and below. For a square
  // shape on a screen of 400 by 800 it is min(340, 510) = 340; on one of 800 by 400 it is min(740,
  // 110) = 110, so there the height decides.
  const width = Math.min(screen.width - 60, ((screen.height - REST_HEIGHT) * shape.width) / shape.height);
  // Derived from the width, so the frame has the proportions of `shape`: a width of 300 with 1200
  // by 1100 gives a height of 275.
  const frame = { width, height: (width * shape.height) / shape.width };
  const { placement, panHandlers, zoomBy } = usePlacement(picture, frame);
  const scale = scaleOf(placement.zoom, picture, frame);
  // One scale for both sides keeps the picture undistorted. An offset of zero centres it: a size
  // of 510 by 340 in a frame of 340 by 340 starts at left (340 - 510) / 2 = -85, and the frame
  // hides what sticks out.
  const size = { width: picture.width * scale, height: picture.height * scale };

  // `cropPicture` deletes the original picture. If the dialog closes without cropping, it is deleted here.
  const isCut = useRef(false);
  // The cleanup runs on unmount and when the path changes. It reads a ref, because a state value
  // would be the one from the render in which the effect was set up.
  useEffect(
    () => () => {
      if (!isCut.current) deleteCopy(picture.path);
    },
    [picture.path],
  );
  const confirm = () => {
    // Set before `onCrop`, since the parent may close the dialog in response, and the cleanup
    // would then delete a picture that is still to be cropped.
    isCut.current = true;
    onCrop(areaInFrame(placement, picture, frame));
  };

  return (
    <ModalLayer
      isOpen
      onClose={onCancel}
      closesOutside={false}
      label={TITLE}
      boxStyle={styles.box}
      shade={colors.black}
    >
      <Text.Normal color={colors.white} fontWeight="bold">
        {TITLE}
      </Text.Normal>
      <Text.Small color={colors.gray}>{HINT}</Text.Small>
      <View {...panHandlers} style={[styles.frame, frame]}>
        <Image
          source={{ uri: picture.path }}
          style={{
            ...size,
            position: 'absolute',
            left: (frame.width - size.width) / 2 + placement.x,
            top: (frame.height - size.height) / 2 + placement.y,
          }}
        />
      </View>
      <View style={styles.row}>
        <ZoomButton label="کوچک تر" sign="−" isEnabled={placement.zoom > 1} onPress={() => zoomBy(1 / STEP)} />
        <ZoomButton label="بزرگ تر" sign="+" isEnabled={placement.zoom < MAX_ZOOM} onPress={() => zoomBy(STEP)} />
      </View>
      <View style={styles.row}>
        <Touchable style={[styles.button, styles.answer]} onPress={onCancel}>
          <Text.Normal color={colors.white}>{strings.cancel}</Text.Normal>
        </Touchable>
        <Touchable style={[styles.button, styles.answer, styles.confirm]} onPress={confirm}>
          <Text.Normal color={colors.white}>{strings.confirm}</Text.Normal>
        </Touchable>
      </View>
    </ModalLayer>
  );
}

interface ZoomButtonProps {
  label: string;
  sign: string;
  isEnabled: boolean;
  onPress: () => void;
}

/**
 * At a zoom limit the button is dimmed and takes no press: "−" at a zoom of 1, "+" at `MAX_ZOOM`.
 */
function ZoomButton({ label, sign, isEnabled, onPress }: ZoomButtonProps) {
  return (
    <Touchable
      aria-label={label}
      disabled={!isEnabled}
      style={[styles.button, styles.zoom, !isEnabled && styles.disabled]}
      onPress={onPress}
    >
      <Text.Large color={colors.white}>{sign}</Text.Large>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, backgroundColor: colors.transparent },
  frame: {
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: colors.black,
    userSelect: 'none',
    // Otherwise a browser scrolls the page when the user moves the picture.
    ...Platform.select({ web: { touchAction: 'none' } }),
  },
  row: { flexDirection: 'row', gap: 16 },
  button: {
    height: 44,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  zoom: { width: 44 },
  disabled: { opacity: 0.4 },
  answer: { width: 130 },
  confirm: { borderColor: colors.blue, backgroundColor: colors.blue },
});
