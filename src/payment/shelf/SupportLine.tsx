/*
 * Shows advice, a caption and the support phone number as one pressable block, so a press on any
 * of its texts dispatches `contactBy`. The number is displayed in converted digits, but the press
 * passes on the setting itself.
 */
import { StyleSheet } from 'react-native';
import { contactBy } from '../../core/contact';
import { AppConfig } from '../../core/settings';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { toPersianDigits } from '../../rules/digits';

const ADVICE =
  'کارشناسان ما در وارنو، با توجه به نیاز شما خدمات تخصصی در خصوص درخواست ملک، ثبت آگهی و ارتباط با مشاورین متخصص هر محله را فراهم می کنند. برای کسب مشاوره از این کارشناسان با بخش پشتیبانی سایت به شماره';

/** The support number, shown where the app can't sell packages. */
export function SupportLine() {
  const dispatch = useAppDispatch();
  // The number is split at its spaces to be shown in two ways. For "021 00000000" the advice gets
  // ۰۲۱۰۰۰۰۰۰۰۰, while the large line gets ۰۲۱ - ۰۰۰۰۰۰۰۰.
  const parts = toPersianDigits(AppConfig.support_phone_number).split(' ');
  return (
    <Touchable style={styles.block} onPress={() => dispatch(contactBy('normal', AppConfig.support_phone_number))}>
      <Text.Small style={styles.advice}>{`${ADVICE} ${parts.join('')} تماس بگیرید.`}</Text.Small>
      <Text.Normal color={colors.blue}>پشتیبانی وارنو</Text.Normal>
      <Text.Large color={colors.blue}>{parts.join(' - ')}</Text.Large>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { padding: 30 },
  advice: { marginBottom: 24, fontSize: 13, lineHeight: 26 },
});
