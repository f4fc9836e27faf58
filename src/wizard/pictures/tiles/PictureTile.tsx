/*
 * Draws one picture and picks what lies over it from the entry's `status`. `upload` and `remove`
 * show a spinner, `fail` shows the overlay that drops the picture, and `done` lets through the
 * caller's children and the cross. The large and the small tiles both build on it, so these rules
 * hold for both.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Loader } from '../../../kit/loading/Loader';
import { colors } from '../../../kit/theme/colors';
import type { AdvertisementImageEntry } from '../types';
import { FailedImageOverlayComponent } from './FailedImageOverlayComponent';
import { RemoveImageButtonComponent } from './RemoveImageButtonComponent';

export interface PictureTileProps {
  entry: AdvertisementImageEntry;
  label: string;
  width: number;
  /**
   * Has an effect only on a stored picture.
   */
  isDimmed?: boolean;
  /** Without it a stored picture has no cross. */
  onRemove?: () => void;
  /** Lies over a stored picture. */
  children?: ReactNode;
}

/**
 * Keeps the ratio of 335 to 176 at any width: a tile 157 wide is about 82.5 high. The adding box
 * uses it too, so that it matches its neighbours in the grid.
 */
export const tileSize = (width: number) => ({ width, height: (width * 176) / 335 });

/** A picture with its state: a spinner during the upload or the removal, a red overlay when the upload has failed. */
export function PictureTile({
  entry: { uri, status, key },
  label,
  width,
  isDimmed,
  onRemove,
  children,
}: PictureTileProps) {
  return (
    <View role="group" aria-label={label} style={[styles.tile, tileSize(width)]}>
      <Image aria-hidden source={{ uri }} style={[styles.cover, isDimmed && status === 'done' && styles.dimmed]} />
      {(status === 'upload' || status === 'remove') && (
        <View style={[styles.cover, { backgroundColor: colors.transparentGray }]}>
          <Loader color={colors.white} label={status === 'upload' ? 'در حال ارسال' : 'در حال حذف'} />
        </View>
      )}
      {status === 'fail' && <FailedImageOverlayComponent imageKey={key} />}
      {status === 'done' && children}
      {status === 'done' && onRemove && <RemoveImageButtonComponent label={`حذف ${label}`} onPress={onRemove} />}
    </View>
  );
}

/**
 * `as const` keeps the literal types; as plain strings, these values would not fit the style types
 * when spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  tile: { ...centred, borderRadius: 6, overflow: 'hidden', backgroundColor: '#EEF1F6' },
  cover: { ...centred, position: 'absolute', width: '100%', height: '100%' },
  dimmed: { opacity: 0.7 },
});
