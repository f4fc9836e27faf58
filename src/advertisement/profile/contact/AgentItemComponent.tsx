/*
 * Shows one agent as a row with a selection mark, picture, name, rating and package, and a button
 * that opens the contact dialog. The selection belongs to the parent, which passes `isSelected`
 * and hears of a press through `onPress`. Whether the dialog is open is the row's own state, so
 * each row opens its own dialog with its own agent's number.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconComponent } from '../../../kit/pictures/icons';
import { ImageCatalogue } from '../../../kit/pictures/images';
import { RoundPicture } from '../../../kit/pictures/RoundPicture';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { AgentPackageTitles } from '../../../reference/agentPackages';
import { readFromDictionary } from '../../../rules/dictionary';
import { fullName } from '../../../rules/names';
import type { Advertisement } from '../../types';
import { CallButton } from './CallButton';
import { ContactModalComponent } from './ContactModalComponent';

interface AgentItemProps {
  /**
   * Taken from the advertisement's own type, so it follows when the shape of an agent changes
   * there.
   */
  agent: Advertisement['agents'][number];
  isSelected?: boolean;
  onPress?: () => void;
}

/**
 * Partial, because other packages have no colour of their own: the lookup then gives undefined and
 * the text falls back to the dark colour.
 */
const packageColors: Partial<Record<string, string>> = { Gold: colors.orange, Pro: colors.purple };
/**
 * A star is filled when the average reaches its number, without rounding: 3.6 fills three, since
 * 3.6 >= 4 is false. An agent without an average counts as 0 and has five empty stars.
 */
const stars = [1, 2, 3, 4, 5];

export function AgentItemComponent({ agent, isSelected = false, onPress }: AgentItemProps) {
  const [isCalling, setIsCalling] = useState(false);
  const { user, average_overall_rate, number_of_reviews, package_title } = agent;
  const name = fullName(user);
  // The call button stands beside the Pressable and not in it, so that calling an agent doesn't
  // also select them. An agent without a package is titled as 'Basic'. The dialog gets no
  // `callMethod`, so its two buttons contact `user.phone_number` directly.
  return (
    <View style={styles.row}>
      <Pressable role="radio" aria-checked={isSelected} aria-label={name} style={styles.agent} onPress={onPress}>
        <View style={[styles.mark, isSelected && styles.selected]} />
        <RoundPicture path={user.display_picture_path} placeholder={ImageCatalogue.agentProfile} size={52} />
        <View style={styles.texts}>
          <PersianTextMediumComponent numberOfLines={1} style={styles.name}>
            {name}
          </PersianTextMediumComponent>
          <View style={styles.rating}>
            {stars.map((star) => (
              <IconComponent
                key={star}
                name={(average_overall_rate ?? 0) >= star ? 'star-fill' : 'star-line'}
                size={12}
                color={colors.yellow}
              />
            ))}
            <PersianTextRegularComponent
              style={styles.small}
            >{`(${number_of_reviews} نظر )`}</PersianTextRegularComponent>
          </View>
          <PersianTextRegularComponent
            style={[styles.small, { color: packageColors[package_title ?? ''] ?? colors.dark }]}
          >
            {readFromDictionary(package_title ?? 'Basic', AgentPackageTitles)}
          </PersianTextRegularComponent>
        </View>
      </Pressable>
      <CallButton label={`تماس با ${name}`} onPress={() => setIsCalling(true)} />
      <ContactModalComponent
        visibility={isCalling}
        phoneNumber={user.phone_number}
        onHide={() => setIsCalling(false)}
      />
    </View>
  );
}

/**
 * The two `flex: 1` let the texts take the room that the mark, the picture and the call button
 * leave, so a long name is cut to one line and doesn't push the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 10, paddingVertical: 8 },
  agent: { flex: 1, flexDirection: 'row-reverse', alignItems: 'center', gap: 10 },
  mark: { width: 12, height: 12, borderRadius: 6, borderWidth: 1, borderColor: colors.dark },
  selected: { borderColor: colors.blue, backgroundColor: colors.blue },
  texts: { flex: 1 },
  name: { fontSize: 13, lineHeight: 22, textAlign: 'right', color: '#2E3440' },
  rating: { flexDirection: 'row-reverse', alignItems: 'center', gap: 2 },
  small: { fontSize: 11, lineHeight: 20, textAlign: 'right', color: colors.dark },
});
