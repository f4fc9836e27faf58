/*
 * Shows the pictures of the home on show in a carousel, with a close button and a counter above
 * it. The carousel reports the page it settles on, which updates the counter and is the starting
 * point for the arrow keys. The pictures report when they need all touches, and the carousel then
 * stops scrolling. Keys work through the focused outer view, and both Escape and the close button
 * go back.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { idOf } from '../../../core/ids';
import { createNavigationGoBack } from '../../../core/navigation/actions';
import { useRecordOnShow } from '../../../core/navigation/recordOnShow';
import { useAppDispatch } from '../../../core/store/store';
import { Touchable } from '../../../kit/buttons/Touchable';
import { Carousel } from '../../../kit/lists/Carousel';
import type { CarouselCommands } from '../../../kit/lists/Carousel.types';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import { StatusBarLook } from '../../../platform/shell/statusBar';
import { advertisementOnShow } from '../onShow';
import { GalleryPicture } from './GalleryPicture';

/** The pictures of a home one by one, as large as the screen. */
export default function ProfileImageGalleryComponent() {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  const { top, bottom } = useSafeAreaInsets();
  // Without a home on show the list is empty, so the carousel and the counter still have something
  // to work with.
  const images = useRecordOnShow(advertisementOnShow)?.estate.files ?? [];
  // Counts from 1 for the counter, while the carousel counts from 0, hence the `page + 1` in
  // `onSnap` and the `- 1` in `press`.
  const [onPageSelected, setOnPageSelected] = useState(1);
  // One flag for the whole gallery, set through `onHold` by the picture that is zoomed or pinched.
  // While it is true a sideways drag moves the picture and doesn't turn the page.
  const [isHeld, setIsHeld] = useState(false);
  const carousel = useRef<CarouselCommands>(null);
  const screen = useRef<View>(null);
  const goBack = () => dispatch(createNavigationGoBack());

  // Key events go to the focused element, so without this the keys would do nothing until the user
  // had pressed something in the gallery.
  useEffect(() => screen.current?.focus(), []);
  const press = ({ key, defaultPrevented }: KeyboardEvent) => {
    // The pages run from right to left, so the left arrow leads to the next one. With the third
    // picture shown, `onPageSelected` is 3 and ArrowLeft goes to index 3 - 1 + 1 = 3, the fourth.
    // Any other key gives undefined and is ignored.
    const step = { ArrowLeft: 1, ArrowRight: -1 }[key];
    // Arrow keys that another handler has already dealt with are left alone, or one press could
    // count twice. Escape goes back regardless.
    if (key === 'Escape') goBack();
    else if (step && !defaultPrevented) carousel.current?.goTo(onPageSelected - 1 + step);
  };

  // A `tabIndex` of -1 lets code focus the view but keeps it out of the tab order. `onKeyDown` is
  // spread as a plain object to get it past the type check of the view's props.
  return (
    <View
      ref={screen}
      tabIndex={-1}
      style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}
      {...({ onKeyDown: press } as object)}
    >
      <StatusBarLook content="light" color={colors.black} />
      <View style={styles.bar}>
        <Touchable aria-label="بستن" style={styles.close} onPress={goBack}>
          <IconComponent name="cancel" size={20} color={colors.white} />
        </Touchable>
        <PersianTextRegularComponent style={styles.counter}>
          {`${onPageSelected} / ${images.length}`}
        </PersianTextRegularComponent>
      </View>
      <Carousel
        ref={carousel}
        items={images}
        keyOf={idOf}
        width={width}
        isRightToLeft
        isScrollEnabled={!isHeld}
        label="تصاویر ملک"
        onSnap={(page) => setOnPageSelected(page + 1)}
        style={styles.pictures}
        renderItem={({ path }, _, isCurrent) => <GalleryPicture path={path} isCurrent={isCurrent} onHold={setIsHeld} />}
      />
    </View>
  );
}

/**
 * `outlineWidth: 0` hides the ring that browsers draw around the focused view, here the entire
 * screen. `pictures` starts from a basis of 0 and grows, so its height is what the bar leaves and
 * not what the pictures ask for.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black, outlineWidth: 0 },
  bar: {
    height: 50,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  close: { width: 35, height: 35, alignItems: 'center', justifyContent: 'center' },
  counter: { paddingRight: 5, fontSize: 12, color: colors.white },
  pictures: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
});
