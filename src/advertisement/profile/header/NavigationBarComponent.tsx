/*
 * Lays a row of buttons over the top of the pictures, to close the page, like the home and share
 * it. A like from a signed-in user is sent through `useCall`; a guest gets the registration dialog
 * instead, whose visibility is kept here. The number of likes and the pressed state are read from
 * the record, so they change when the record does and not at the press itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCall } from '../../../core/http/useCall';
import { createNavigationGoBack } from '../../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { Touchable } from '../../../kit/buttons/Touchable';
import { RegisterModalComponent } from '../../../kit/dialogs/signIn/RegisterModalComponent';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextMediumComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { shareAdvertisement, toggleLike } from '../requests';
import type { HeaderProps } from './AdvertisementHeader';

/** The buttons over the pictures, which scroll out of sight with them. */
export function NavigationBarComponent({ advertisement, isOwner }: HeaderProps) {
  const dispatch = useAppDispatch();
  // The bar is positioned absolutely and takes no room in the layout, so it has to add the safe
  // area's inset itself to stay below a notch or status bar.
  const { top } = useSafeAreaInsets();
  const isSignedIn = useAppSelector((state) => state.auth.user !== null);
  // Only the visibility is kept, not the like that led to the dialog.
  const [isLoginModalVisible, setIsLoginModalVisible] = useState(false);
  // A like is a toggle, and a second press asks for the opposite of the first. The button is
  // therefore disabled while a call is running.
  const { isRunning, send } = useCall();
  return (
    <View style={[styles.bar, { top: top + 5 }]}>
      <Touchable aria-label="بستن" style={styles.button} onPress={() => dispatch(createNavigationGoBack())}>
        <IconComponent name="cancel" size={20} color={colors.white} />
      </Touchable>
      <View style={styles.left}>
        {!isOwner && (
          <Touchable
            aria-label="پسندیدن"
            aria-pressed={advertisement.is_liked}
            disabled={isRunning}
            ignoresDoubleTap
            style={styles.button}
            onPress={() => (isSignedIn ? send(toggleLike()) : setIsLoginModalVisible(true))}
          >
            <PersianTextMediumComponent style={styles.count}>{advertisement.liked_count}</PersianTextMediumComponent>
            <IconComponent name="heart" size={20} color={colors.white} />
          </Touchable>
        )}
        <Touchable
          aria-label="اشتراک گذاری"
          style={styles.button}
          onPress={isOwner ? undefined : () => dispatch(shareAdvertisement(advertisement))}
        >
          <IconComponent name="share" size={20} color={colors.white} />
        </Touchable>
      </View>
      <RegisterModalComponent
        registerModalVisibility={isLoginModalVisible}
        onHide={() => setIsLoginModalVisible(false)}
      />
    </View>
  );
}

/**
 * With `row-reverse` the first child stands at the right: the close button is at the right edge
 * and the group called `left` at the other.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 5,
    left: 5,
    height: 40,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  left: { flexDirection: 'row-reverse' },
  button: { minWidth: 40, height: 40, flexDirection: 'row', gap: 6, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 12, color: colors.white },
});
