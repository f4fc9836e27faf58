import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from '../../../core/clamp';
import { colors } from '../../theme/colors';
import { SliderThumb, TOUCH_SIZE } from './SliderThumb';
import { type Places, samePlaces, type Thumb } from './sliderScale';

interface SliderTrackProps {
  options: readonly number[];
  places: Places;
  length: number;
  /** The thumbs jump from option to option instead of following the finger. */
  snapped?: boolean;
  trackStyle?: StyleProp<ViewStyle>;
  labelOf: (thumb: Thumb) => string;
  textOf: (thumb: Thumb) => string;
  /** A dragged thumb has reached another option. Null when the drag was cancelled. */
  onMove: (places: Places | null) => void;
  onRelease: (places: Places) => void;
}

/** A drag of a thumb, with the places of both thumbs at its start and now. */
interface Drag {
  thumb: Thumb;
  from: Places;
  now: Places;
}

/** At a smaller distance the thumbs overlap. Then the direction of the drag decides which one moves. */
const TOGETHER = 20;

/** The line with its thumbs, the first option at the left. A thumb that moves re-renders only itself. */
export function SliderTrack(props: SliderTrackProps) {
  const { options, places, length, snapped, trackStyle, labelOf, textOf, onMove, onRelease } = props;
  const last = options.length - 1;
  const gap = length / Math.max(last, 1);
  const isSingle = places.end === undefined;
  const drag = useRef<Drag | null>(null);
  const x = useRef({
    start: new Animated.Value(places.start * gap),
    end: new Animated.Value((places.end ?? 0) * gap),
  }).current;

  const settle = ({ start, end = 0 }: Places) => {
    const slide = (thumb: Thumb, place: number) =>
      Animated.timing(x[thumb], { toValue: place * gap, duration: 100, useNativeDriver: false });
    Animated.parallel([slide('start', start), slide('end', end)]).start();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another place or another length moves the thumbs.
  useEffect(() => {
    if (!drag.current) settle(places);
  }, [places.start, places.end, gap]);

  const grab = (thumb: Thumb) => {
    drag.current = { thumb, from: places, now: places };
  };

  const follow = (distance: number) => {
    if (!drag.current) return;
    const { thumb, from, now } = drag.current;
    const start = from.start * gap;
    const end = (from.end ?? last) * gap;

    const areTogether = !isSingle && end - start < TOGETHER;
    const moved = areTogether ? (distance < 0 ? 'start' : 'end') : thumb;
    const position = moved === 'start' ? clamp(0, start + distance, end) : clamp(start, end + distance, length);
    const place = Math.round(position / gap);
    x.start.setValue(start);
    x.end.setValue(end);
    x[moved].setValue(snapped ? place * gap : position);

    drag.current.now = { ...from, [moved]: place };
    if (!samePlaces(drag.current.now, now)) onMove(drag.current.now);
  };

  const drop = () => {
    if (!drag.current) return;
    const { now } = drag.current;
    drag.current = null;
    settle(now);
    onRelease(now);
  };

  const lose = () => {
    if (drag.current) settle(drag.current.from);
    drag.current = null;
    onMove(null);
  };

  const step = (thumb: Thumb, by: number) => {
    const { start, end = last } = places;
    const place = thumb === 'start' ? clamp(0, start + by, end) : clamp(start, end + by, last);
    onRelease({ ...places, [thumb]: place });
  };

  const thumbs: Thumb[] = isSingle ? ['start'] : ['start', 'end'];
  return (
    <View style={[styles.track, { width: length }]}>
      <View style={[styles.line, trackStyle]} />
      <Animated.View
        style={[
          styles.line,
          styles.chosen,
          isSingle ? { width: x.start } : { left: x.start, width: Animated.subtract(x.end, x.start) },
        ]}
      />
      {thumbs.map((thumb) => (
        <SliderThumb
          key={thumb}
          x={x[thumb]}
          label={labelOf(thumb)}
          min={options[0]}
          max={options[last]}
          value={options[places[thumb]!]}
          valueText={textOf(thumb)}
          onGrab={() => grab(thumb)}
          onDrag={follow}
          onDrop={drop}
          onLose={lose}
          onStep={(by) => step(thumb, by)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Left to right in a Persian page too: the small values are at the left, under their label.
  track: { height: TOUCH_SIZE, justifyContent: 'center', alignSelf: 'center' },
  line: {
    position: 'absolute',
    left: 0,
    width: '100%',
    height: 3,
    borderRadius: 1.5,
    backgroundColor: colors.lightGray,
  },
  chosen: { backgroundColor: colors.blue },
});
