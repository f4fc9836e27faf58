/*
 * Shows a credential that cannot be edited in place. The link beside the title and the box below
 * it run the same handler, which opens the screen named by changedOn. Only the link is offered to
 * assistive technology and the keyboard, so the action is not announced twice.
 */
import { StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';

interface CredentialRowProps {
  title: string;
  /**
   * Null and an empty string both show the placeholder, in the placeholder colour. The caller
   * passes a row of dots for a password, never the password itself.
   */
  value: string | null;
  placeholder: string;
  /**
   * The text of the link, and so the only name a screen reader has for the action.
   */
  changeText: string;
  /** The screen on which it can be changed. */
  changedOn: 'UpdatePhoneNumber' | 'UpdateEmail' | 'UpdatePassword';
}

/** A read-only phone number, e-mail address or password, with a link to change it. */
export function CredentialRow({ title, value, placeholder, changeText, changedOn }: CredentialRowProps) {
  const dispatch = useAppDispatch();
  // Carries no params, so the opened screen has to read what it needs from the store.
  const change = () => dispatch(createNavigate(changedOn));
  return (
    <View style={styles.field}>
      <View style={styles.titles}>
        <PersianTextMediumComponent style={styles.title}>{title}</PersianTextMediumComponent>
        <Touchable hitSlop={8} onPress={change}>
          <PersianTextRegularComponent style={styles.change}>{changeText}</PersianTextRegularComponent>
        </Touchable>
      </View>
      {/* The link above says the same to a screen reader. */}
      <Touchable role="none" tabIndex={-1} style={styles.box} onPress={change}>
        <PersianTextRegularComponent numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
          {value || placeholder}
        </PersianTextRegularComponent>
      </Touchable>
    </View>
  );
}

/**
 * The radius of 22 is half the height of 44, which gives the box fully round ends. A change to one
 * needs the other.
 */
const styles = StyleSheet.create({
  field: { marginHorizontal: 20, marginVertical: 8, gap: 4 },
  titles: { minHeight: 30, flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 12, color: colors.dark },
  change: { fontSize: 12, color: colors.blue },
  box: {
    height: 44,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 22,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F4F6FA',
  },
  value: { maxWidth: '100%', fontSize: 13, color: colors.black },
  placeholder: { color: colors.dark },
});
