/*
 * Shows the picture with a round button that removes it and a text button that adds or changes it.
 * One piece of state names the dialog that is open, and another marks a removal under way. The
 * dialogs' callbacks dispatch the upload or the removal; the component keeps no picture of its
 * own, so a new one appears when the parent passes another `path`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { Indicator } from '../../kit/loading/Indicator';
import { ImageSourceDialogComponent } from '../../kit/pictureChoice/ImageSourceDialogComponent';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { ProfileDictionary } from './dictionary';
import { destroyUserDisplayPictureAction, updateUserPictureRequest } from './requests';
import { UserPicture } from './UserPicture';

/** The user's picture, with the ways to change and to remove it. */
export function UserPictureField({ path }: { path: string | null }) {
  const dispatch = useAppDispatch();
  // One value serves both dialogs, so they can't be visible together. `null` hides both, and
  // `close` sets it.
  const [open, setOpen] = useState<'source' | 'removal' | null>(null);
  const [isRemoving, setIsRemoving] = useState(false);
  const close = () => setOpen(null);

  // The flag goes up before the request. Until the request is done it hides the remove button,
  // disables the change button and turns the indicator on, so neither dialog can be opened from
  // them meanwhile.
  const remove = async () => {
    setIsRemoving(true);
    await dispatch(destroyUserDisplayPictureAction());
    setIsRemoving(false);
  };

  return (
    <View style={styles.field}>
      <View>
        <UserPicture path={path} />
        <Indicator isActive={isRemoving} />
        {path && !isRemoving && (
          <Touchable aria-label="حذف تصویر" hitSlop={10} style={styles.remove} onPress={() => setOpen('removal')}>
            <IconComponent name="cancel" size={11} color={colors.dark} />
          </Touchable>
        )}
      </View>
      <Touchable disabled={isRemoving} hitSlop={8} onPress={() => setOpen('source')}>
        <PersianTextRegularComponent style={styles.change}>
          {path ? ProfileDictionary.change_picture : ProfileDictionary.add_picture}
        </PersianTextRegularComponent>
      </Touchable>
      <ImageSourceDialogComponent
        isVisible={open === 'source'}
        changeModalVisibility={close}
        onChooseImages={(picture) => dispatch(updateUserPictureRequest(picture))}
      />
      <ConfirmModalComponent
        isVisible={open === 'removal'}
        text="آیا مایل به حذف تصویر هستید؟"
        onPressYes={remove}
        onHide={close}
      />
    </View>
  );
}

/**
 * The remove button is a circle of 28 over the top right corner of the picture. Its `hitSlop` of
 * 10 widens the touch area to 10 + 28 + 10 = 48.
 */
const styles = StyleSheet.create({
  field: { alignItems: 'center', gap: 12, paddingTop: 20, paddingBottom: 8 },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 28,
    height: 28,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  change: { fontSize: 13, color: colors.blue },
});
