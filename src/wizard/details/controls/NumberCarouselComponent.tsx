import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { type StackFrameProps, stackFrame } from '../../../kit/fields/frame';
import { Carousel } from '../../../kit/lists/Carousel';
import type { CarouselCommands } from '../../../kit/lists/Carousel.types';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import type { Num } from '../../../reference/values';
import type { NumberSetEntry } from '../numberSets';

interface NumberCarouselProps extends StackFrameProps {
  entries: NumberSetEntry[];
  /** For a key without an entry the first entry is marked, but the key is kept until the user chooses another. */
  selectedKey?: Num;
  /** Called when the strip has stopped on an entry. */
  onChange: (key: Num) => void;
}

const keyOf = ({ value }: NumberSetEntry) => value;

/** A strip of numbers that snaps under a marker. Its switch moves it to the entry with `isSwitchSelectedItem`. */
export function NumberCarouselComponent({ entries, selectedKey = null, onChange, ...frame }: NumberCarouselProps) {
  const { width } = useScreen();
  const carousel = useRef<CarouselCommands>(null);
  const currentIndex = Math.max(
    entries.findIndex(({ key }) => key === selectedKey),
    0,
  );
  const switchIndex = entries.findIndex((entry) => entry.isSwitchSelectedItem);

  // The entry under the marker may be there only because nothing is stored yet: a press on it stores it.
  const choose = (index: number) =>
    index === currentIndex ? onChange(entries[index].key) : carousel.current?.goTo(index);
  const toggle = (isOn: boolean) => {
    if (isOn) choose(switchIndex);
    frame.onSwitchToggle?.(isOn);
  };

  return (
    <FieldFrame {...stackFrame(frame)} isSwitchOn={currentIndex === switchIndex} onSwitch={toggle}>
      <View style={styles.strip}>
        <View style={styles.marker} />
        <Carousel
          ref={carousel}
          label={frame.titleText}
          items={entries}
          keyOf={keyOf}
          index={currentIndex}
          width={width - 60}
          itemWidth={50}
          hasMomentum
          onSnap={(index) => onChange(entries[index].key)}
          style={styles.carousel}
          renderItem={({ value }, index, isCurrent) => (
            <Pressable
              role="radio"
              aria-checked={index === currentIndex}
              // The arrow keys move the strip as a whole.
              tabIndex={-1}
              onPress={() => choose(index)}
              style={styles.item}
            >
              <PersianTextRegularComponent style={[styles.number, isCurrent && styles.marked]}>
                {value}
              </PersianTextRegularComponent>
            </Pressable>
          )}
        />
      </View>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 22,
  },
  marker: { position: 'absolute', width: 36, height: 36, borderRadius: 18, backgroundColor: colors.blue },
  carousel: { height: 42 },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 12, color: colors.dark, textAlign: 'center', writingDirection: 'ltr' },
  marked: { color: colors.white },
});
