import { StyleSheet } from 'react-native';
import { PillButton } from '../../buttons/PillButton';
import { ScrollView } from '../../lists/ScrollView';
import { useScreen } from '../../theme/screen';
import { DialogHeader } from '../DialogHeader';
import { ModalLayer } from '../ModalLayer';
import { useDialog } from '../useDialog';

interface ListChoice {
  text: string;
  color?: string;
  fontSize: number;
  onPress: () => void;
}

interface ListChoiceModalProps {
  isVisible: boolean;
  title?: string;
  data: ListChoice[];
  /** After every way of closing. The parent clears its flag here. */
  onHide?: () => void;
}

/** A few actions, each in its colour. It can't be open at its first render, only from the parent's next render on. */
export function ListChoiceModalComponent(props: ListChoiceModalProps) {
  const { isVisible, title = 'انتخاب کنید', data, onHide } = props;
  const { isOpen, close } = useDialog(props, isVisible);
  const { width } = useScreen();
  return (
    <ModalLayer
      isOpen={isOpen}
      onClose={() => close(onHide)}
      label={title}
      tintsStatusBar
      boxStyle={{ width: width - 130 }}
    >
      <DialogHeader title={title} onClose={() => close(onHide)} />
      <ScrollView contentContainerStyle={styles.list}>
        {data.map(({ text, color, fontSize, onPress }) => (
          <PillButton
            key={text}
            label={text}
            width={Math.max(160, width - 230)}
            color={color}
            fontSize={fontSize}
            onPress={() => {
              close(onHide);
              onPress();
            }}
          />
        ))}
      </ScrollView>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  list: { alignItems: 'center', gap: 10, paddingTop: 10, paddingBottom: 24 },
});
