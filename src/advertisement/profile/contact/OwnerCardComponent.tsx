/*
 * Shows a person with a surname, a role and, if the number can be used, a call button. Unlike an
 * agent's row it opens no dialog: a press dispatches a normal phone call at once.
 */
import { StyleSheet, View } from 'react-native';
import type { Contact } from '../../../account/types';
import { contactBy } from '../../../core/contact';
import { useAppDispatch } from '../../../core/store/store';
import { ImageCatalogue } from '../../../kit/pictures/images';
import { RoundPicture } from '../../../kit/pictures/RoundPicture';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { phoneDigits } from '../../../platform/sharing/addresses';
import { CallButton } from './CallButton';

/** The person behind a home or a request, by their surname alone. */
export function OwnerCardComponent({ owner, title = 'مالک' }: { owner: Contact; title?: string }) {
  const dispatch = useAppDispatch();
  // No picture path is passed, so the picture is the same placeholder for everyone. `phoneDigits`
  // only decides whether the button appears; the call itself gets the number as it is stored.
  // `title` is both the role under the name and part of the button's label, so a caller who
  // changes it changes both.
  return (
    <View style={styles.row}>
      <RoundPicture path={null} placeholder={ImageCatalogue.agentProfile} size={52} />
      <View style={styles.texts}>
        <PersianTextMediumComponent style={styles.name}>{owner.surname}</PersianTextMediumComponent>
        <PersianTextRegularComponent style={styles.role}>{title}</PersianTextRegularComponent>
      </View>
      {phoneDigits(owner.phone_number) !== null && (
        <CallButton label={`تماس با ${title}`} onPress={() => dispatch(contactBy('normal', owner.phone_number))} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { fontSize: 13, lineHeight: 24, textAlign: 'right', color: '#2E3440' },
  role: { fontSize: 12, textAlign: 'right', color: colors.dark },
});
