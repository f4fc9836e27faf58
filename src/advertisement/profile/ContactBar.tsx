import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../kit/colors';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { IconComponent } from '../../kit/icons';
import { Touchable } from '../../kit/Touchable';
import { callNumber, openChat, sendMessage } from '../../platform/links';
import { contactNumber, knownOwner, withheldContactText } from '../details/contact';
import { ContactModalComponent } from './contact/ContactModalComponent';
import type { SectionProps } from './sections';

/** The ways to the person behind a home, fixed at the foot of its page. */
export function ContactBar({ advertisement }: SectionProps) {
  const { bottom } = useSafeAreaInsets();
  const [modalText, setModalText] = useState('');
  const [modalVisible, setModalVisible] = useState(false);
  const [contactModal, setContactModal] = useState(false);
  const number = contactNumber(advertisement);

  const explain = () => {
    setModalText(withheldContactText());
    setModalVisible(true);
  };
  const call = (kind: 'normal' | 'whatsapp') => {
    if (!knownOwner(advertisement) || !number) explain();
    else if (kind === 'normal') callNumber(number);
    else openChat(number);
  };
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <Touchable
        aria-label="ارسال پیامک"
        style={styles.button}
        onPress={() => (number ? sendMessage(number) : explain())}
      >
        <IconComponent name="message" size={20} color={colors.dark} />
      </Touchable>
      <Touchable aria-label="تماس" style={[styles.button, styles.call]} onPress={() => setContactModal(true)}>
        <IconComponent name="phone" size={20} color={colors.white} />
      </Touchable>
      <ContactModalComponent visibility={contactModal} callMethod={call} onHide={() => setContactModal(false)} />
      <InfoModalComponent visibility={modalVisible} text={modalText} onHide={() => setModalVisible(false)} />
    </View>
  );
}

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
