/*
 * Shows the last step of founding an agency, with a way back and a link to the agency's
 * provisional profile. The agency is not passed in but looked up in the signed-in user's record,
 * so that record must already contain it for the link to work.
 */
import { StyleSheet, View } from 'react-native';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { PillButton } from '../../kit/buttons/PillButton';
import { ScrollView } from '../../kit/lists/ScrollView';
import { DoneHead } from '../../kit/steps/DoneHead';
import { StepBar } from '../../kit/steps/StepBar';
import { StepScreen } from '../../kit/steps/StepScreen';
import { colors } from '../../kit/theme/colors';
import { createViewAgencyAction } from '../requests';

/** Tells a manager that the new agency waits for its review. */
export default function AgencyConfirmation() {
  const dispatch = useAppDispatch();
  // Takes the first agency that is not active. Without a user, an agent or such an agency it is
  // undefined, and the profile button then does nothing.
  const waiting = useAppSelector(({ auth }) => auth.user?.agent?.manage_agencies.find(({ is_active }) => !is_active));
  const goBack = () => dispatch(createNavigationGoBack());
  return (
    <StepScreen
      bar={<StepBar isFloating title="ثبت موقت آژانس" onClose={goBack} />}
      button={{ text: 'صفحه اصلی', onPress: goBack }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <DoneHead
          text="آژانس شما موقتا در سیستم ثبت گردید"
          note="درخواست ثبت آژانس شما حداکثر طی ۴۸ ساعت کاری توسط کارشناسان مربوطه مورد بررسی و تایید قرار خواهند گرفت و وضعیت ثبت آژانس به شما اطلاع داده خواهد شد"
        />
        <View style={styles.way}>
          <PillButton
            label="مشاهده پروفایل موقت آژانس"
            width={230}
            color={colors.purple}
            onPress={() => waiting && dispatch(createViewAgencyAction(waiting.id))}
          />
        </View>
      </ScrollView>
    </StepScreen>
  );
}

/**
 * `flexGrow` lets short content fill the height of the screen, which gives `way` spare room to
 * centre the button in.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  way: { flex: 1, paddingVertical: 16, alignItems: 'center', justifyContent: 'center' },
});
