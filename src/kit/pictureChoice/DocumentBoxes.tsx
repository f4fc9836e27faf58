/*
 * Shows one box per document, filled with its picture or with a plus sign and caption, and lets a
 * single source dialog serve them all. A press stores the box's name in `target` and opens the
 * dialog; the picture that comes back goes to the parent under that name. The pictures themselves
 * live in the parent, so a box changes only when new `documents` arrive.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Picture } from '../../platform/media/pictures';
import { Touchable } from '../buttons/Touchable';
import { FieldFrame } from '../fields/FieldFrame';
import { IconComponent } from '../pictures/icons';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { addressOf, type FormPicture } from './formPicture';
import { ImageSourceDialogComponent } from './ImageSourceDialogComponent';
import { useCopies } from './useCopies';

interface DocumentBoxesProps<Name> {
  /**
   * Names the box that was pressed, so the parent knows which picture to replace. A cancelled
   * choice doesn't call it.
   */
  title: string;
  /** In order from the right. */
  documents: { name: Name; caption: string; picture: FormPicture | null }[];
  onChoose: (name: Name, picture: Picture) => void;
}

/** The papers that a form asks for, side by side. A picture can be replaced, but not removed. */
export function DocumentBoxes<Name extends string>({ title, documents, onChoose }: DocumentBoxesProps<Name>) {
  // Gives the boxes their height, 0.225 of the screen's width: 90 on a screen of 400. Their widths
  // come from sharing the row equally.
  const { width } = useScreen();
  // Not part of `isChoosing`, since the dialog closes before the picture is chosen.
  const [target, setTarget] = useState(documents[0].name);
  // Turns false as soon as a source is picked, while the camera, gallery or crop dialog may still
  // be ahead.
  const [isChoosing, setIsChoosing] = useState(false);
  // Passes one entry per document, undefined for an empty box.
  useCopies(documents.map(({ picture }) => picture?.path));
  // Also used for a filled box, whose picture then stays until another has been cropped.
  const choose = (name: Name) => {
    setTarget(name);
    setIsChoosing(true);
  };
  return (
    <FieldFrame look="stack" title={title}>
      <View style={styles.row}>
        {documents.map(({ name, caption, picture }) => (
          <Touchable
            key={name}
            aria-label={caption}
            style={[styles.box, { height: width * 0.225 }, picture && styles.filled]}
            onPress={() => choose(name)}
          >
            {picture ? (
              <Image source={{ uri: addressOf(picture) }} resizeMode="cover" style={styles.picture} />
            ) : (
              <>
                <IconComponent name="plus" size={16} color={colors.blue} />
                <PersianTextRegularComponent style={styles.caption}>{caption}</PersianTextRegularComponent>
              </>
            )}
          </Touchable>
        ))}
      </View>
      <ImageSourceDialogComponent
        isVisible={isChoosing}
        changeModalVisibility={setIsChoosing}
        onChooseImages={(picture) => onChoose(target, picture)}
      />
    </FieldFrame>
  );
}

/**
 * The dashed border marks an empty box; `filled` comes later in the style array and so overrides
 * it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', gap: 20 },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    overflow: 'hidden',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.gray,
    borderRadius: 8,
  },
  filled: { borderStyle: 'solid', borderColor: colors.lightGray },
  picture: { width: '100%', height: '100%' },
  caption: { paddingHorizontal: 4, fontSize: 11, textAlign: 'center', color: colors.dark },
});
