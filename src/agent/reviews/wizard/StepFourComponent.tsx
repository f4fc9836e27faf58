/*
 * Thanks the author with an animation that plays once, and explains that the review appears on the
 * agent's profile only after it has been approved. It takes no props and keeps no state, since the
 * wizard supplies the closing button. The alert role lets a screen reader announce the success.
 */
import { StyleSheet, View } from 'react-native';
import done from '../../../../assets/animations/success.json';
import { Animation } from '../../../kit/pictures/Animation';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';

/** The last step, shown once the server has stored the review. */
export const StepFourComponent = () => (
  <View style={styles.thanks}>
    <Animation source={done} loop={false} style={styles.animation} />
    <PersianTextMediumComponent role="alert" style={styles.title}>
      نظر شما با موفقیت ثبت شد
    </PersianTextMediumComponent>
    <PersianTextRegularComponent style={styles.text}>
      نظر شما پس از بررسی کارشناسان مربوطه در صورت تایید در پروفایل ایشان نمایش داده می شود.
    </PersianTextRegularComponent>
  </View>
);

/**
 * The gap spaces the animation and both texts, so none needs a margin.
 */
const styles = StyleSheet.create({
  thanks: { padding: 24, alignItems: 'center', gap: 10 },
  animation: { width: 110, height: 110 },
  title: { fontSize: 15, textAlign: 'center', color: colors.green },
  text: { fontSize: 12, lineHeight: 22, textAlign: 'center', color: colors.dark },
});
