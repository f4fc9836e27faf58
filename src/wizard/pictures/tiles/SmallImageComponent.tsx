import { PictureTile, type PictureTileProps } from './PictureTile';
import { TileButton } from './TileButton';

interface SmallImageProps extends Omit<PictureTileProps, 'isDimmed' | 'children'> {
  /** Given while a main picture is being chosen. */
  onChoose?: () => void;
}

/** One of the pictures behind the main one. */
export function SmallImageComponent({ onChoose, ...tile }: SmallImageProps) {
  return (
    <PictureTile {...tile} isDimmed={!!onChoose}>
      {onChoose && <TileButton text="انتخاب" onPress={onChoose} />}
    </PictureTile>
  );
}
