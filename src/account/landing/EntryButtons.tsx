import { StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { type Thunk, useAppDispatch } from '../../core/store/store';
import { LargeButtonComponent } from '../entry/LargeButtonComponent';
import { LoginDictionary } from '../entry/texts';
import { finishSignIn } from '../requests';

/** Opens the sign-in form. If an earlier sign-in has brought a token but no user, it only fetches the user. */
const openLogin = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { accessToken, isFetching } = getState().auth;
  if (isFetching) return;
  if (accessToken && (await dispatch(finishSignIn())) !== 'failed') return;
  dispatch(createNavigate('LoginFirstStep'));
};

/** The two ways in. */
export function EntryButtons() {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.buttons}>
      <LargeButtonComponent onPress={() => dispatch(createNavigate('SignUpFirstStep'))}>
        {LoginDictionary.register_free}
      </LargeButtonComponent>
      <LargeButtonComponent isSecond onPress={() => dispatch(openLogin())}>
        {LoginDictionary.login}
      </LargeButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 15 } });
