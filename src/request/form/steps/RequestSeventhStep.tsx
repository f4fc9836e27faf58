/*
 * Ends the wizard: a switch sets whether agents see the request, and the button submits the form.
 * The switch writes to the draft straight away, and the explanation below it follows the stored
 * value. Going back therefore keeps the choice, though it reaches the server only with a save.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { ToggleSwitch } from '../../../kit/fields/ToggleSwitch';
import { ScrollView } from '../../../kit/lists/ScrollView';
import { showToAgents } from '../../../kit/pictures/drawings';
import { StepScreen } from '../../../kit/steps/StepScreen';
import { Text } from '../../../kit/text/SizedText';
import { changeIsVisibleToAgents } from '../actions';
import { RequestStepHeaderComponent } from './RequestStepHeaderComponent';
import { useSubmit } from './useSubmit';

/**
 * `choice` serves twice, as the label of the switch and as the bold line below it; of the other
 * two, one is shown at a time.
 */
const texts = {
  choice: 'درخواست ملک من برای مشاورین نیز ارسال شود (رایگان)',
  visible:
    'علاوه بر پیشنهاد ملک توسط اپلیکیشن، مشاورین متخصص محله هایی که انتخاب کرده اید نیز روی درخواست شما کار می کنند و در صورتی که بتوانند به شما کمک کنند، با شما تماس خواهند گرفت.',
  hidden:
    'هیچ مشاور املاکی درخواست شما را نخواهد دید و روی آن فعالیت نخواهد کرد، اما آگهی های موجود در اپلیکیشن به صورت آنلاین برای شما ارسال خواهند شد.',
};

/** Asks whether agents may see the request, and saves it. */
export default function RequestSeventhStep() {
  const dispatch = useAppDispatch();
  const { shouldUpdate, submit, isSaving } = useSubmit();
  // True in a fresh draft, so a new request goes to agents unless the user switches it off. An
  // edited request brings its own value.
  const isVisible = useAppSelector(({ request }) => request.store.request.is_visible_to_agents);
  // A save is still running if the user has gone back and returned to this step.
  const isFetching = useAppSelector(({ request }) => request.store.isFetching);
  // Either flag makes the screen busy: `isSaving` comes from this step's hook, `isFetching` from
  // the store, which outlives the screen.
  return (
    <StepScreen
      bar={<RequestStepHeaderComponent title="نمایش درخواست به مشاورین" updating={shouldUpdate} />}
      button={{ text: 'ثبت نهایی درخواست', onPress: submit }}
      isBusy={isSaving || isFetching}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Image aria-hidden source={showToAgents} resizeMode="contain" style={styles.picture} />
        <View style={styles.switch}>
          <ToggleSwitch
            isActive={isVisible}
            follow="differs"
            label={texts.choice}
            onChange={(isOn) => dispatch(changeIsVisibleToAgents(isOn))}
          />
        </View>
        <Text.Normal fontWeight="bold">{texts.choice}</Text.Normal>
        <Text.Small style={styles.explanation}>{isVisible ? texts.visible : texts.hidden}</Text.Small>
      </ScrollView>
    </StepScreen>
  );
}

/**
 * `flexGrow` lets a short page fill the screen and be centred, while a longer one still scrolls.
 * The scale of the switch enlarges only its drawing, not its place in the layout, so the margin
 * keeps it off its neighbours. The explanation reserves 96 / 24 = 4 lines; a text that wraps to
 * more would still move the switch.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 24 },
  picture: { width: '100%', height: 200 },
  switch: { marginVertical: 8, transform: [{ scale: 1.6 }] },
  // As high as the longer text, so that the switch does not move when the text changes.
  explanation: { minHeight: 96, lineHeight: 24, writingDirection: 'rtl' },
});
