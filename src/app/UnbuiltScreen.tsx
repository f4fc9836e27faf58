/*
 * Draws a placeholder with the name of the current route, and a button that goes back wherever the
 * route isn't Home. The tabs share the route name Home, so there the name of the tab is shown
 * instead.
 */
import { StyleSheet, View } from 'react-native';
import { createNavigationGoBack } from '../core/navigation/actions';
import { tabNames } from '../core/navigation/routes';
import { useRoute } from '../core/navigation/screen';
import { useAppDispatch } from '../core/store/store';
import { Touchable } from '../kit/buttons/Touchable';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../kit/text/PersianText';
import { colors } from '../kit/theme/colors';

/** Says which screen belongs here until it is built. */
export function UnbuiltScreen() {
  const dispatch = useAppDispatch();
  // The index is the position of the tab on Home: with index 2 the title is tabNames[2]. Without
  // an index the first tab is assumed. On other routes the index isn't used.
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
