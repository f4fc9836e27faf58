import { StyleSheet, View } from 'react-native';
import { reach } from '../../../core/reach';
import { useAppDispatch } from '../../../core/store';
import { colors } from '../../../kit/colors';
import { ModalLayer } from '../../../kit/dialogs/ModalLayer';
import { useDialog } from '../../../kit/dialogs/useDialog';
import { IconComponent } from '../../../kit/icons';
import { useScreen } from '../../../kit/screen';
import { Touchable } from '../../../kit/Touchable';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/texts';
import { ContactWay } from './ContactWay';

export interface ContactModalProps {
  /** True opens the dialog; the parent clears it in `onHide`. */
  visibility: boolean;
  phoneNumber?: string | null;
  /** Takes over what the two buttons do. */
  callMethod?: (kind: 'normal' | 'whatsapp') => void;
  titleText?: string;
  dismissText?: string;
  onHide?: () => void;
  onDismiss?: () => void;
}

/** By phone or by chat. It stays open, for whoever wants to try the other way. */
export function ContactModalComponent(props: ContactModalProps) {
  const dispatch = useAppDispatch();
  const { visibility, phoneNumber, onHide, onDismiss } = props;
  const { callMethod = (kind) => dispatch(reach(kind, phoneNumber)) } = props;
  const { titleText = 'راه های تماس با مشاور', dismissText = 'بستن' } = props;
  const { width } = useScreen();
  const { isOpen, close } = useDialog(props, visibility || undefined);
  const hide = () => close(onHide);
  return (
    <ModalLayer
      isOpen={isOpen}
      onClose={hide}
      label={titleText}
      shade="#00000099"
      tintsStatusBar
      boxStyle={{ width: width / 1.5 }}
    >
      <PersianTextMediumComponent style={styles.title}>{titleText}</PersianTextMediumComponent>
      <View style={styles.ways}>
        <ContactWay text="تماس تلفنی" icon="phone" onPress={() => callMethod('normal')} />
        <ContactWay text="تماس واتس اپ" icon="whatsapp" onPress={() => callMethod('whatsapp')} />
      </View>
      <Touchable style={styles.dismiss} onPress={() => close(onHide, onDismiss)}>
        <PersianTextRegularComponent style={styles.dismissText}>{dismissText}</PersianTextRegularComponent>
      </Touchable>
      <Touchable aria-label="بستن پنجره" hitSlop={8} style={styles.close} onPress={hide}>
        <IconComponent name="cancel" size={14} color={colors.dark} />
      </Touchable>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 24, marginHorizontal: 36, fontSize: 14, textAlign: 'center', color: colors.dark },
  ways: { padding: 20, gap: 14 },
  dismiss: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.lightGray,
  },
  dismissText: { fontSize: 12, color: colors.blue },
  close: { position: 'absolute', top: 6, right: 6, padding: 8 },
});
