/*
 * Fixes two buttons to the foot of the page, one for a message and one for a call. The message
 * button contacts at once, while the call button first opens a dialog that hands the chosen way
 * back to the same `contact` function. That function either dispatches the contact or opens a
 * dialog with the reason why it can't.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contactBy, type Way } from '../../core/contact';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { contactNumber, knownOwner, withheldContactText } from '../details/contact';
import { ContactModalComponent } from './contact/ContactModalComponent';
import type { SectionProps } from './sections';

/** The ways to the person behind a home, fixed at the foot of its page. */
export function ContactBar({ advertisement }: SectionProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [modalVisible, setModalVisible] = useState(false);
  const [contactModal, setContactModal] = useState(false);
  // The number may be missing. Then even a message ends in the explanation instead of a dispatch.
  const number = contactNumber(advertisement);

  const contact = (way: Way) => {
    // The owner's wish not to be called holds for the agent, too; a message may always be left.
    const isWithheld = way !== 'message' && !knownOwner(advertisement);
    // With a number but no known owner, a message goes out and a call opens the explanation. With
    // both, each way is dispatched.
    if (number && !isWithheld) dispatch(contactBy(way, number));
    else setModalVisible(true);
  };
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <Touchable aria-label="ارسال پیامک" style={styles.button} onPress={() => contact('message')}>
        <IconComponent name="message" size={20} color={colors.dark} />
      </Touchable>
      <Touchable aria-label="تماس" style={[styles.button, styles.call]} onPress={() => setContactModal(true)}>
        <IconComponent name="phone" size={20} color={colors.white} />
      </Touchable>
      <ContactModalComponent visibility={contactModal} callMethod={contact} onHide={() => setContactModal(false)} />
      <InfoModalComponent
        visibility={modalVisible}
        text={withheldContactText()}
        onHide={() => setModalVisible(false)}
      />
    </View>
  );
}

/**
 * The bar lies over the page and takes no room in its layout, so the content below needs its own
 * space at the end: 43 for the buttons plus the inset, or 77 with an inset of 34.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    backgroundColor: colors.white,
    boxShadow: '0 -2px 8px #2e34401f',
  },
  button: { flex: 1, height: 43, alignItems: 'center', justifyContent: 'center' },
  call: { backgroundColor: colors.green },
});
