/*
 * Draws a floating button that opens a dialog with the search orders. Only whether the dialog is
 * open is kept here: the chosen order comes from the parent, and a new choice goes straight back
 * to it.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { MultiOption } from '../../kit/dialogs/choice/MultiOption';
import { images } from '../../kit/pictures/images';
import { strings } from '../../reference/exploreTexts';
import type { AdvertisementSortingType } from '../actions';
import { sortings } from './sorting';

interface SortingButtonProps {
  selectedSortingType: AdvertisementSortingType;
  /** Also when the chosen order is chosen again. */
  onChangeSortingType: (id: AdvertisementSortingType) => void;
}

export function SortingButtonComponent({ selectedSortingType, onChangeSortingType }: SortingButtonProps) {
  // Becomes false only through the dialog's onClose. A choice does not reset it here, so closing
  // after one is up to MultiOption.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button.FAB aria-label={strings.sort} left={15} bottom={15} onPress={() => setIsOpen(true)}>
        <Image source={images.icons.sort} style={styles.icon} />
      </Button.FAB>
      <MultiOption
        title={strings.sort}
        data={sortings}
        isVisible={isOpen}
        selectedSortingType={selectedSortingType}
        onChangeSortingType={onChangeSortingType}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
