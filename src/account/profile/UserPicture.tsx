/*
 * Draws the picture at `path` as a disc of 100 inside a bordered circle of 120, with a placeholder
 * handed on for a user whose `path` is null.
 */
import { StyleSheet, View } from 'react-native';
import { ImageCatalogue } from '../../kit/pictures/images';
import { RoundPicture } from '../../kit/pictures/RoundPicture';
import { colors } from '../../kit/theme/colors';

/** The user's own picture in its frame. */
export function UserPicture({ path }: { path: string | null }) {
  return (
    <View style={styles.frame}>
      <RoundPicture path={path} placeholder={ImageCatalogue.normalUserProfileWhite} size={100} />
    </View>
  );
}

/**
 * A radius of half the width makes the frame a circle. The border counts into the width, so 120 -
 * 2 - 100 leaves a ring of 9 on each side.
 */
const styles = StyleSheet.create({
  frame: {
    width: 120,
    height: 120,
    borderRadius: 60,
    borderWidth: 1,
    borderColor: colors.lightGray,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray,
  },
});
