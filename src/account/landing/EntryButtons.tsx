import { StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { type Thunk, useAppDispatch } from '../../core/store/store';
import { LargeButtonComponent } from '../entry/LargeButtonComponent';
import { LoginDictionary } from '../entry/texts';
import { finishSignIn } from '../requests';

/** Opens the sign-in form. If there is a token from an earlier sign-in but no user, first tries to fetch the user. */
const openLogin = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { accessToken, isFetching } = getState().auth;
  if (isFetching) return;
  if (accessToken && (await dispatch(finishSignIn())) !== 'failed') return;
  dispatch(createNavigate('LoginFirstStep'));
};

/** The buttons to sign up and to sign in. */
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
