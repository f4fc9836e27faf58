/*
 * Shows the form on which a user picks reasons from a catalogue, adds a free text if wanted, and
 * sends both as one report. The route's reportType picks the entry of reportSubjects, which gives
 * the title, the server path and the way to find the record's id in the store. It also filters the
 * catalogue. A stored report opens a success dialog, and hiding that dialog leaves the screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCall } from '../../../core/http/useCall';
import { createNavigationGoBack } from '../../../core/navigation/actions';
import { useRoute } from '../../../core/navigation/screen';
import { useAppDispatch, useAppStore } from '../../../core/store/store';
import { BottomActionButtonComponent } from '../../../kit/buttons/BottomActionButtonComponent';
import { InfoModalComponent } from '../../../kit/dialogs/InfoModalComponent';
import { TextInputFieldComponent } from '../../../kit/fields/text/TextInputFieldComponent';
import { TitleBarComponent } from '../../../kit/layout/TitleBarComponent';
import { ScrollView } from '../../../kit/lists/ScrollView';
import { colors } from '../../../kit/theme/colors';
import { KeyboardRoom } from '../../../platform/shell/keyboard';
import { StatusBarLook } from '../../../platform/shell/statusBar';
import { ReportItemCatalogue } from '../../../reference/reportReasons';
import { OptionComponent } from './OptionComponent';
import { reportAction, reportSubjects } from './requests';

/** What is wrong with an advertisement, an agent, an agency or a request: the one on show when the screen opens. */
export default function ReportProblem() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { bottom } = useSafeAreaInsets();
  // Whoever navigates here must pass a reportType, since the parameters are read without a check.
  const { reportType } = useRoute<'ReportProblem'>().params!;
  // The initializer runs on the first render alone, so the report keeps its target even if another
  // record comes on show in the store later. It is undefined when no such record was on show, and
  // then the button stays disabled.
  const [id] = useState(() => reportSubjects[reportType].idOnShow(getState()));
  const [selectedItems, setSelectedItems] = useState<number[]>([]);
  // Optional: an untouched or cleared field is sent as an empty message.
  const [text, setText] = useState('');
  const [modalVisible, setModalVisible] = useState(false);
  const { isRunning, send } = useCall();

  const goBack = () => dispatch(createNavigationGoBack());
  // Works on the latest ids, so quick presses don't overwrite each other. With [3, 5] selected,
  // pressing 3 leaves [5], and pressing 7 after that gives [5, 7].
  const toggle = (reason: number) =>
    setSelectedItems((ids) => (ids.includes(reason) ? ids.filter((other) => other !== reason) : [...ids, reason]));

  // The button needs an id, at least one reason and no running call. The first condition is what
  // permits id! in onPress, and the last one prevents a second report while the first is on its
  // way.
  return (
    <KeyboardRoom style={styles.screen}>
      <StatusBarLook content="dark" color={colors.white} />
      <TitleBarComponent
        titleText={`گزارش اشکال در ${reportSubjects[reportType].word}`}
        iconName="arrow-left"
        iconPlace="left"
        onIconClicked={goBack}
      />
      <ScrollView style={styles.reasons}>
        {ReportItemCatalogue.filter(({ type }) => type === reportType).map((reason) => (
          <OptionComponent
            key={reason.id}
            text={reason.dictionary.fa}
            isSelected={selectedItems.includes(reason.id)}
            onPress={() => toggle(reason.id)}
          />
        ))}
        <TextInputFieldComponent
          multiline
          numberOfLines={12}
          placeholder="در صورت نیاز بیشتر توضیح دهید..."
          onChange={(value) => setText(String(value ?? ''))}
        />
      </ScrollView>
      <BottomActionButtonComponent
        text="ثبت گزارش"
        isEnable={id !== undefined && selectedItems.length > 0 && !isRunning}
        onPress={() =>
          send(
            reportAction(reportType, id!, { report_item_ids: selectedItems, message: text }, () =>
              setModalVisible(true),
            ),
          )
        }
      />
      <View style={{ height: bottom }} />
      <InfoModalComponent visibility={modalVisible} text="گزارش شما با موفقیت ثبت شد" onHide={goBack} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white }, reasons: { flex: 1 } });
