/*
 * Draws the two header pictures and lets the user change them. A link clears its picture if there
 * is one and otherwise opens the source dialog, which both links share. The state target remembers
 * which link was pressed, so that the chosen picture is dispatched to the right field. The
 * pictures themselves live in the store and come back as props.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { addressOf } from '../../kit/pictureChoice/formPicture';
import { ImageSourceDialogComponent } from '../../kit/pictureChoice/ImageSourceDialogComponent';
import { useCopies } from '../../kit/pictureChoice/useCopies';
import { agency, bottomCurve, curve } from '../../kit/pictures/drawings';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { changes } from './actions';
import type { AgencyPayload } from './types';

/**
 * Both names serve as keys into the props and into changes.
 */
type Field = 'logo' | 'cover_photo';

/** The logo on the cover picture, and the links that add or remove each of them. */
export function TopHeaderComponent(pictures: Pick<AgencyPayload, Field>) {
  // The props are also kept whole as pictures, because toggle looks a picture up by its field
  // name.
  const { logo, cover_photo: cover } = pictures;
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  // Still needed after the dialog has closed, since the picture is chosen only then.
  const [target, setTarget] = useState<Field>('logo');
  // Kept apart from target, so that closing the dialog leaves the target as it was.
  const [isChoosing, setIsChoosing] = useState(false);
  useCopies([logo?.path, cover?.path]);

  // Called while rendering, as in toggle('logo'), it returns the handler for that link.
  const toggle = (field: Field) => () => {
    setTarget(field);
    // This clears the picture in the form and sends nothing. On saving, pictureRequests turns a
    // null into a deletion if the server has a picture there. Replacing a picture takes two
    // presses: one to remove it, one to choose another.
    if (pictures[field]) dispatch(changes[field](null));
    else setIsChoosing(true);
  };

  // The order of the children matters, as later ones are drawn over earlier ones: cover, shade,
  // curve, logo, links. The height follows the width, so a screen 400 wide gets a header 304 high.
  return (
    <View style={[styles.header, { height: width * 0.76 }]}>
      <Image
        source={cover ? { uri: addressOf(cover) } : curve}
        resizeMode={cover ? 'cover' : 'stretch'}
        style={styles.behind}
      />
      {cover && <View style={[styles.behind, styles.shade]} />}
      {cover && <Image source={bottomCurve} resizeMode="stretch" style={styles.curve} />}
      <Image source={logo ? { uri: addressOf(logo) } : agency} style={styles.logo} />
      <Touchable hitSlop={4} style={[styles.link, cover && styles.bright]} onPress={toggle('logo')}>
        <PersianTextRegularComponent style={[styles.text, { color: logo ? colors.red : colors.blue }]}>
          {logo ? 'حذف لوگو' : 'افزودن لوگو'}
        </PersianTextRegularComponent>
      </Touchable>
      <Touchable hitSlop={4} style={[styles.link, cover ? styles.bright : styles.dark]} onPress={toggle('cover_photo')}>
        <PersianTextRegularComponent style={[styles.text, { color: cover ? colors.red : colors.white }]}>
          {cover ? 'حذف تصویر زمینه' : 'افزودن تصویر زمینه'}
        </PersianTextRegularComponent>
      </Touchable>
      <ImageSourceDialogComponent
        isVisible={isChoosing}
        changeModalVisibility={setIsChoosing}
        onChooseImages={(picture) => dispatch(changes[target](picture))}
      />
    </View>
  );
}

/**
 * The radii are half the heights, which makes the logo a circle (50 of 100) and gives the links
 * round ends (18 of 36).
 */
const styles = StyleSheet.create({
  header: { paddingBottom: 20, alignItems: 'center', justifyContent: 'center', gap: 8 },
  behind: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  shade: { backgroundColor: '#00000080' },
  curve: { position: 'absolute', left: 0, bottom: -1, width: '100%', height: 50 },
  logo: {
    width: 100,
    height: 100,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  link: { height: 36, paddingHorizontal: 18, borderRadius: 18, justifyContent: 'center' },
  dark: { backgroundColor: '#00000080' },
  // Coloured words can't be read on a photograph.
  bright: { backgroundColor: '#FFFFFFE6' },
  text: { fontSize: 13 },
});
