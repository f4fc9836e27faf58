/*
 * Draws one picture and, by its `status`, lays something over it: a spinner during an upload or a
 * removal, an error with a delete button after a failure, or the given children and cross once it
 * is stored. Removing a failed picture only takes its entry out of the store, so the tile
 * dispatches that itself. Removing a stored one is left to the caller through `onRemove`.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { removeAdvertisementImageByKey } from './actions';
import { TileButton } from './TileButton';
import type { AdvertisementImageEntry } from './types';

interface PictureTileProps {
  entry: AdvertisementImageEntry;
  label: string;
  width: number;
  /**
   * Has an effect only on a stored picture; one that travels or has failed has its own veil.
   */
  isDimmed?: boolean;
  /** Without it a stored picture has no cross. */
  onRemove?: () => void;
  /** Lies over a stored picture. */
  children?: ReactNode;
}

/**
 * Keeps the proportion 335 to 176 at any width: a width of 335 gives a height of 176, and 167.5
 * gives 88.
 */
export const tileSize = (width: number) => ({ width, height: (width * 176) / 335 });

/** A picture with where it stands: a spinner while it travels, a red veil when it could not be sent. */
export function PictureTile({
  entry: { uri, status, key },
  label,
  width,
  isDimmed,
  onRemove,
  children,
}: PictureTileProps) {
  // Needed only for the button of a failed picture, which is found by its `key` because it may
  // have no id.
  const dispatch = useAppDispatch();
  return (
    <View role="group" aria-label={label} style={[styles.tile, tileSize(width)]}>
      <Image aria-hidden source={{ uri }} style={[styles.cover, isDimmed && status === 'done' && styles.dimmed]} />
      {(status === 'upload' || status === 'remove') && (
        <View style={[styles.cover, { backgroundColor: colors.transparentGray }]}>
          <ActivityIndicator color={colors.white} aria-label={status === 'upload' ? 'در حال ارسال' : 'در حال حذف'} />
        </View>
      )}
      {status === 'fail' && (
        <View style={[styles.cover, styles.failed]}>
          <PersianTextMediumComponent role="alert" style={styles.failure}>
            خطا در آپلود تصویر
          </PersianTextMediumComponent>
          <TileButton text="حذف تصویر" onPress={() => dispatch(removeAdvertisementImageByKey(key))} />
        </View>
      )}
      {status === 'done' && children}
      {status === 'done' && onRemove && (
        <Touchable aria-label={`حذف ${label}`} onPress={onRemove} style={styles.corner}>
          <View style={styles.cross}>
            <IconComponent name="cancel" size={12} color={colors.dark} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

/**
 * `as const` keeps the literal types. As plain strings, the values would not fit the style types
 * where they are spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The covers are absolute and fill the tile, so later ones lie over the picture. `B3` is appended
 * as the alpha of the veil, about 70%, which requires `colors.darkRed` to be a hex colour of six
 * digits. The cross is 26 wide, but its touch area is 44.
 */
const styles = StyleSheet.create({
  tile: { ...centred, borderRadius: 6, overflow: 'hidden', backgroundColor: '#EEF1F6' },
  cover: { ...centred, position: 'absolute', width: '100%', height: '100%' },
  dimmed: { opacity: 0.7 },
  failed: { gap: 4, backgroundColor: `${colors.darkRed}B3` },
  failure: { fontSize: 12, color: colors.white },
  corner: { ...centred, position: 'absolute', top: 0, right: 0, width: 44, height: 44 },
  cross: { ...centred, width: 26, height: 26, borderRadius: 13, backgroundColor: colors.white },
});
