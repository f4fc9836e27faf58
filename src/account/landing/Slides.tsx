import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsOnTop } from '../../core/navigation/screen';
import { Carousel } from '../../kit/lists/Carousel';
import type { CarouselCommands } from '../../kit/lists/Carousel.types';
import { withRoomForText } from '../../kit/text/fontScale';
import { PersianTextBoldComponent, PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { sliderData } from '../../reference/slides';

const PAUSE = 6000;

/** Slides that explain what the app does. */
export function Slides() {
  const { width } = useScreen();
  const isOnTop = useIsOnTop();
  const carousel = useRef<CarouselCommands>(null);
  const [activeSlide, setActiveSlide] = useState(0);

  useEffect(() => {
    if (!isOnTop) return;
    const timer = setInterval(() => carousel.current?.goTo((activeSlide + 1) % sliderData.length), PAUSE);
    return () => clearInterval(timer);
  }, [isOnTop, activeSlide]);

  return (
    <View style={styles.slides}>
      <Carousel
        ref={carousel}
        items={sliderData}
        keyOf={({ header }) => header}
        width={width}
        isRightToLeft
        onSnap={setActiveSlide}
        style={{ height: withRoomForText(120) }}
        renderItem={({ header, desc }) => (
          <View style={styles.slide}>
            <PersianTextBoldComponent style={styles.header}>{header}</PersianTextBoldComponent>
            <PersianTextMediumComponent style={styles.description}>{desc}</PersianTextMediumComponent>
          </View>
        )}
      />
      <View aria-hidden style={styles.dots}>
        {sliderData.map(({ header }, index) => (
          <View key={header} style={[styles.dot, index === activeSlide && styles.activeDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slides: { alignSelf: 'stretch' },
  slide: { flex: 1, paddingHorizontal: 37.5 },
  header: { fontSize: 15, textAlign: 'center', color: colors.white },
  description: { marginTop: 15, fontSize: 13, lineHeight: 24, textAlign: 'center', color: colors.white, opacity: 0.8 },
  dots: { height: 10, flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'center', gap: 8 },
  dot: { width: 7.5, height: 7.5, borderRadius: 5, backgroundColor: colors.white, opacity: 0.6 },
  activeDot: { width: 10, height: 10, opacity: 1 },
});
