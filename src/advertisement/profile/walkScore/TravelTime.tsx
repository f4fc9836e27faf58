/*
 * Asks in one sentence how far one can get in the chosen time and mode, with a slider for the
 * minutes. While the finger moves, the sentence follows local state; the parent hears of a new
 * time when the finger lets go.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SliderComponent } from '../../../kit/fields/slider/SliderComponent';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import { type TravelMode, TravelModeCatalogue } from '../../../reference/places/travelModes';

/**
 * The stops of the slider: steps of 5 up to 30 minutes, then steps of 10.
 */
const minutes = [5, 10, 15, 20, 25, 30, 40, 50, 60];

function phraseOf(type: TravelMode) {
  if (type === 'DRIVE_WITH_TRAFFIC') return 'با ماشین در ترافیک';
  // Relies on the catalogue having an entry for each mode that gets this far.
  const name = TravelModeCatalogue.find(({ id }) => id === type)!.dictionary.fa;
  // The name for walking stands alone, while other modes get the Persian word for "with" in front.
  return type === 'WALK' ? name : `با ${name}`;
}

interface TravelTimeProps {
  type: TravelMode;
  time: number;
  onChange: (time: number) => void;
}

export function TravelTime({ type, time, onChange }: TravelTimeProps) {
  // The slider is 80 narrower than the screen; on a width of 400 it is 320 long.
  const { width } = useScreen();
  /** The minutes that are chosen while the finger moves the slider. */
  const [moving, setMoving] = useState<number | null>(null);
  return (
    <View style={styles.box}>
      <PersianTextRegularComponent style={styles.sentence}>
        {'طی مدت '}
        <PersianTextMediumComponent style={styles.chosen}>{moving ?? time}</PersianTextMediumComponent>
        {' دقیقه '}
        <PersianTextMediumComponent style={styles.chosen}>{phraseOf(type)}</PersianTextMediumComponent>
        {' تا کجا می توانم بروم؟'}
      </PersianTextRegularComponent>
      <SliderComponent
        singleSlider
        snapped
        label="مدت سفر به دقیقه"
        optionsArray={minutes}
        startValue={time}
        sliderLength={width - 80}
        sliderLabelContainerStyle={styles.noLabels}
        onMoving={({ startValue }) => setMoving(startValue)}
        onValuesChangeFinish={({ startValue }) => {
          // From here on the sentence shows the time prop again, so it also follows when the
          // parent goes back to an earlier time after a failed request.
          setMoving(null);
          // Reporting here and not in onMoving means one request per gesture, not one per stop
          // passed.
          onChange(startValue);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  sentence: { fontSize: 12, lineHeight: 24, color: colors.dark, writingDirection: 'rtl' },
  chosen: { color: colors.blue },
  noLabels: { display: 'none' },
});
