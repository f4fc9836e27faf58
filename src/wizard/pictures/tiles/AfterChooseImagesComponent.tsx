/*
 * Lays out the chosen pictures: the first entry large at the top, the rest two to a row in a
 * scrolling grid. A local switch turns the grid from removing and adding pictures to choosing
 * another main one. Presses go up through the callbacks, and the new order comes back in
 * `entries`. It needs at least one entry, since the main tile reads its fields at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '../../../kit/lists/ScrollView';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import type { AdvertisementImageEntry } from '../types';
import { AddMoreImagesComponent } from './AddMoreImagesComponent';
import { ChangeMainPictureButton } from './ChangeMainPictureButton';
import { PictureTile, tileSize } from './PictureTile';
import { SmallImageComponent } from './SmallImageComponent';

interface AfterChooseImagesProps {
  entries: AdvertisementImageEntry[];
  limit: number;
  /** A picture is being sent, removed or moved. */
  isBusy: boolean;
  onAdd: () => void;
  onRemove: (id: number) => void;
  /**
   * `place` is an index in `entries`, not in the grid: the first small picture has grid index 0
   * but place 1, and label number 2.
   */
  onChooseMain: (place: number) => void;
}

/** The main picture, and the others in a grid below it. */
export function AfterChooseImagesComponent(props: AfterChooseImagesProps) {
  const { entries, limit, isBusy, onAdd, onRemove, onChooseMain } = props;
  const { width } = useScreen();
  const [isChoosingMain, setIsChoosingMain] = useState(false);
  const [main, ...others] = entries;
  // The 60 is the grid's padding of 20 on both sides plus the gap of 20. For a width of 375 this
  // gives 157; rounding down keeps two tiles from overflowing the row.
  const smallWidth = Math.floor((width - 60) / 2);
  // While a main picture is being chosen there is no removal, so the tiles show no cross. `id` may
  // be asserted because the tile offers the cross only for a stored picture.
  const removal = ({ id }: AdvertisementImageEntry) => (isChoosingMain ? undefined : () => onRemove(id!));

  return (
    <>
      <View style={styles.head}>
        <PersianTextRegularComponent style={styles.counter}>{`${limit}/${entries.length}`}</PersianTextRegularComponent>
        <PictureTile entry={main} label="تصویر اصلی" width={width - 40} onRemove={removal(main)}>
          {!isBusy && <ChangeMainPictureButton isOn={isChoosingMain} onChange={setIsChoosingMain} />}
        </PictureTile>
      </View>
      <ScrollView contentContainerStyle={styles.grid}>
        {others.map((entry, index) => (
          <SmallImageComponent
            key={entry.key ?? entry.id}
            entry={entry}
            label={`تصویر ${index + 2}`}
            width={smallWidth}
            onRemove={removal(entry)}
            onChoose={isChoosingMain ? () => onChooseMain(index + 1) : undefined}
          />
        ))}
        {!isChoosingMain && entries.length < limit && (
          <AddMoreImagesComponent style={tileSize(smallWidth)} onPress={onAdd} />
        )}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 20, paddingBottom: 10 },
  counter: { paddingVertical: 10, fontSize: 13, textAlign: 'left', color: colors.dark },
  grid: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: 20, padding: 20, paddingTop: 10 },
});
