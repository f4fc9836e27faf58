import { StyleSheet, View } from 'react-native';
import { contactBy } from '../../../core/contact';
import { useAppDispatch } from '../../../core/store/store';
import { MessageBox } from '../../../kit/dialogs/MessageBox';
import { useDialog } from '../../../kit/dialogs/useDialog';
import { ContactWay } from './ContactWay';

interface ContactModalProps {
  /** True opens the dialog; the parent clears it in `onHide`. */
  visibility: boolean;
  phoneNumber?: string | null;
  /** Replaces the action of the two buttons. */
  callMethod?: (kind: 'normal' | 'whatsapp') => void;
  titleText?: string;
  dismissText?: string;
  onHide?: () => void;
  onDismiss?: () => void;
}

/** Offers a phone call and a chat. It stays open after a press, so that the user can try the other one too. */
export function ContactModalComponent(props: ContactModalProps) {
  const dispatch = useAppDispatch();
  const { visibility, phoneNumber, onHide, onDismiss } = props;
  const { callMethod = (kind) => dispatch(contactBy(kind, phoneNumber)) } = props;
  const { titleText = 'راه های تماس با مشاور', dismissText = 'بستن' } = props;
  const { isOpen, close } = useDialog(props, visibility || undefined);
  return (
    <MessageBox
      isOpen={isOpen}
      titleText={titleText}
      dismissText={dismissText}
      onClose={() => close(onHide)}
      onDismiss={() => close(onHide, onDismiss)}
    >
      <View style={styles.ways}>
        <ContactWay text="تماس تلفنی" icon="phone" onPress={() => callMethod('normal')} />
        <ContactWay text="تماس واتس اپ" icon="whatsapp" onPress={() => callMethod('whatsapp')} />
      </View>
    </MessageBox>
  );
}

const styles = StyleSheet.create({ ways: { padding: 20, gap: 14 } });
