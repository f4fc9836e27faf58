import { StyleSheet, View } from 'react-native';
import { createNavigationGoBack } from '../core/navigation';
import { tabNames } from '../core/routes';
import { useRoute } from '../core/screen';
import { useAppDispatch } from '../core/store';
import { colors } from '../kit/colors';
import { Touchable } from '../kit/Touchable';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../kit/texts';

/** Says which screen belongs here until it is built. */
export function UnbuiltScreen() {
  const dispatch = useAppDispatch();
  const { routeName, index } = useRoute();
  return (
    <View style={styles.screen}>
      <PersianTextMediumComponent style={styles.name}>
        {routeName === 'Home' ? tabNames[index ?? 0] : routeName}
      </PersianTextMediumComponent>
      <PersianTextRegularComponent style={styles.text}>این صفحه هنوز ساخته نشده است.</PersianTextRegularComponent>
      {routeName !== 'Home' && (
        <Touchable style={styles.button} onPress={() => dispatch(createNavigationGoBack())}>
          <PersianTextRegularComponent style={styles.text}>بازگشت</PersianTextRegularComponent>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: colors.white },
  name: { fontSize: 16, color: colors.purple },
  text: { fontSize: 14, color: colors.dark },
  button: { height: 44, paddingHorizontal: 24, justifyContent: 'center' },
});
