/*
 * Shows the review dialog, which walks through rating, service and comment, saves on the third
 * step and ends with thanks. The answers are held here and not in the steps: each step gets its
 * value from the merged body and reports edits through one change function. The current step
 * number selects the title, the content and the button together. Saving depends on the sign-in
 * state, and the thanks step is reached only through the callback that is handed to the request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCall } from '../../../core/http/useCall';
import { createNavigate } from '../../../core/navigation/actions';
import { useIsOnTop } from '../../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { BottomActionButtonComponent } from '../../../kit/buttons/BottomActionButtonComponent';
import { Touchable } from '../../../kit/buttons/Touchable';
import { ModalLayer } from '../../../kit/dialogs/ModalLayer';
import { ScrollView } from '../../../kit/lists/ScrollView';
import { Indicator } from '../../../kit/loading/Indicator';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import { useIsKeyboardOpen } from '../../../platform/shell/keyboard';
import { fullName } from '../../../rules/names';
import type { AgentProps } from '../../actions';
import type { Review } from '../../types';
import { bodyOf, type ReviewBody, requestStoreAgentReview, requestUpdateAgentReview } from '../requests';
import { StepFourComponent } from './StepFourComponent';
import { StepOneComponent } from './StepOneComponent';
import { StepThreeComponent } from './StepThreeComponent';
import { StepTwoComponent } from './StepTwoComponent';

interface ReviewWizardProps extends AgentProps {
  /** The one to edit; without it a new one is written. */
  review?: Review;
  /**
   * Closing is up to the parent, which must unmount the wizard here; that also drops the unsaved
   * answers.
   */
  onClose: () => void;
}

/**
 * Steps 1 to 3 ask, and step 4, which is this number plus one, thanks. The counter and the back
 * button depend on it, so it must change together with the list of steps below.
 */
const QUESTIONS = 3;

/** Writes or edits a review in three steps, and thanks for it. It is open for as long as it is mounted. */
export function AddUpdateReviewModalComponent({ agent, review, onClose }: ReviewWizardProps) {
  const { width } = useScreen();
  const isOnTop = useIsOnTop();
  const isTyping = useIsKeyboardOpen();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => auth.user !== null);
  const { isRunning, send } = useCall();
  const [step, setStep] = useState(1);
  // Only grows while the dialog is mounted. The minimum height is lifted during typing, so that
  // the box can shrink to the room above the keyboard.
  const [tallest, setTallest] = useState(0);
  // Holds just the fields that were touched. An update sends these alone, while a new review sends
  // the whole body.
  const [changes, setChanges] = useState<Partial<ReviewBody>>({});
  // Merges into the latest state and not into the rendered one, so two changes before the next
  // render are both kept.
  const change = (more: Partial<ReviewBody>) => setChanges((earlier) => ({ ...earlier, ...more }));
  // Changes come last and win over the stored review: with a stored service 1 and a change to 2,
  // step two shows 2.
  const body = { ...bodyOf(review), ...changes };

  const next = () => setStep(step + 1);
  // Sets a fixed step instead of adding one, so the outcome does not depend on the step at the
  // time the request was sent.
  const thank = () => setStep(QUESTIONS + 1);
  // After an expired sign-in this only opens the sign-in screen. The answers stay in the state of
  // the mounted wizard, and the user presses the button again to send them.
  const save = () => {
    // The sign-in may have expired while the review was written.
    if (!isSignedIn) dispatch(createNavigate('QuickLogin'));
    else if (review) send(requestUpdateAgentReview(review.agent_id, review.id, changes, thank));
    else send(requestStoreAgentReview(agent.id, body, thank));
  };

  const name = fullName(agent.user);
  const heading = `${review ? 'ویرایش ' : 'ثبت '}نظر برای ${name}`;
  // Step two cannot be left without a service: until one is chosen, its button is grey and has no
  // handler.
  const hasService = body.provided_service_id !== null;
  // Step 1 takes entry 0 and step 4 takes entry 3. Only the chosen content is mounted, so whatever
  // must survive a change of step belongs in the state above. All that is not title or content
  // goes to the button as its props.
  const { title, content, ...button } = [
    {
      title: `مهارت های ${name} را چگونه ارزیابی می کنید؟`,
      content: <StepOneComponent rates={body} onChange={change} />,
      onPress: next,
    },
    {
      title: 'ایشان در چه موردی با شما همکاری کرده است؟',
      content: (
        <StepTwoComponent serviceId={body.provided_service_id} onSelect={(id) => change({ provided_service_id: id })} />
      ),
      isGrey: !hasService,
      onPress: hasService ? next : undefined,
    },
    {
      title: `در صورت تمایل در مورد تجربه همکاری خود با ${name} بیشتر توضیح دهید:`,
      content: <StepThreeComponent comment={body.description} onChange={(description) => change({ description })} />,
      text: 'ثبت نهایی نظر',
      isEnable: !isRunning,
      onPress: save,
    },
    { content: <StepFourComponent />, text: 'متوجه شدم', onPress: onClose },
  ][step - 1];

  // At steps 1 and 4 an empty corner stands in for the back button, which keeps the heading
  // centred.
  return (
    <ModalLayer
      // Hidden while another screen is on top, such as the no-connection screen.
      isOpen={isOnTop}
      onClose={onClose}
      label={heading}
      tintsStatusBar
      boxStyle={[{ width: width - 70 }, isTyping && styles.aboveKeyboard]}
    >
      <View style={styles.header}>
        {step > 1 && step <= QUESTIONS ? (
          <Touchable aria-label="بازگشت" disabled={isRunning} style={styles.corner} onPress={() => setStep(step - 1)}>
            <IconComponent name="arrow-left" size={16} color={colors.dark} />
          </Touchable>
        ) : (
          <View style={styles.corner} />
        )}
        <PersianTextMediumComponent role="heading" numberOfLines={2} style={styles.heading}>
          {heading}
        </PersianTextMediumComponent>
        <Touchable aria-label="بستن" style={styles.corner} onPress={onClose}>
          <IconComponent name="cancel" size={16} color={colors.dark} />
        </Touchable>
      </View>
      <View
        // As tall as the tallest step so far: in a shorter box, the next quick tap on the button would hit the outside
        // and close the dialog.
        style={[styles.step, !isTyping && { minHeight: tallest }]}
        onLayout={({ nativeEvent: { layout } }) => setTallest(Math.max(tallest, layout.height))}
      >
        <ScrollView contentContainerStyle={styles.content}>
          {title && <PersianTextRegularComponent style={styles.title}>{title}</PersianTextRegularComponent>}
          {content}
          {step <= QUESTIONS && (
            <PersianTextRegularComponent style={styles.counter}>{`${step}/${QUESTIONS}`}</PersianTextRegularComponent>
          )}
        </ScrollView>
        <Indicator isActive={isRunning} />
      </View>
      {/* Another button at each step, since the same one would ignore the next quick tap. */}
      <BottomActionButtonComponent key={step} {...button} />
    </ModalLayer>
  );
}

/**
 * The step may shrink inside the box, which leaves its content to scroll. The automatic top margin
 * pushes the counter to the bottom when the content is shorter than the box.
 */
const styles = StyleSheet.create({
  aboveKeyboard: { marginBottom: 'auto' },
  header: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: '#E0E6ED' },
  corner: { width: 44, height: 50, alignItems: 'center', justifyContent: 'center' },
  heading: { flex: 1, fontSize: 13, textAlign: 'center', color: colors.dark },
  step: { flexShrink: 1 },
  content: { flexGrow: 1 },
  title: {
    marginHorizontal: 20,
    marginTop: 16,
    marginBottom: 8,
    fontSize: 13,
    lineHeight: 24,
    textAlign: 'center',
    color: colors.dark,
  },
  counter: { marginTop: 'auto', paddingVertical: 10, fontSize: 12, textAlign: 'center', color: colors.dark },
});
