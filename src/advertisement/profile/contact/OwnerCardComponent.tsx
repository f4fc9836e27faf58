import { StyleSheet, View } from 'react-native';
import { contactBy } from '../../../core/contact';
import { useAppDispatch } from '../../../core/store/store';
import { ImageCatalogue } from '../../../kit/pictures/images';
import { RoundPicture } from '../../../kit/pictures/RoundPicture';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import type { Advertisement } from '../../types';
import { CallButton } from './CallButton';

export function OwnerCardComponent({ owner }: { owner: NonNullable<Advertisement['owner']> }) {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.row}>
      <RoundPicture path={null} placeholder={ImageCatalogue.agentProfile} size={52} />
      <View style={styles.texts}>
        <PersianTextMediumComponent style={styles.name}>{owner.surname}</PersianTextMediumComponent>
        <PersianTextRegularComponent style={styles.role}>مالک</PersianTextRegularComponent>
      </View>
      <CallButton label="تماس با مالک" onPress={() => dispatch(contactBy('normal', owner.phone_number))} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { fontSize: 13, lineHeight: 24, textAlign: 'right', color: '#2E3440' },
  role: { fontSize: 12, textAlign: 'right', color: colors.dark },
});
