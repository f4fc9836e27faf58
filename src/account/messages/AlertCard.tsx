/*
 * Draws one message from a `MessageCard` that `cardOf` has already worked out. The optional fields
 * decide which parts appear, and the card keeps no state of its own. A press only dispatches: the
 * card's own thunk for the text button, the advertisement's request for the link, or a call to the
 * given number.
 */
import { StyleSheet, View } from 'react-native';
import { advertisementShowRequest } from '../../advertisement/requests';
import { contactBy } from '../../core/contact';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { RoundPicture } from '../../kit/pictures/RoundPicture';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import type { MessageCard } from './cards';
import { RoundButton } from './RoundButton';

/** One message: a picture, what has happened, and the way to what it is about. */
export function AlertCard({ card }: { card: MessageCard }) {
  const dispatch = useAppDispatch();
  // The optional fields are tested in different ways. `note` and `phoneNumber` may be empty
  // strings, and React Native fails on a bare string inside a View, hence the `!!`.
  // `advertisementId` is compared with undefined, so that an id of 0 would still get its link.
  const { tone, picture, placeholder, headline, isShort, note, advertisementId, button, phoneNumber, isQuestion } =
    card;
  // The row is reversed, so the picture, which comes first here, stands at the right and the
  // buttons at the left.
  return (
    <View style={styles.card}>
      <RoundPicture path={picture} placeholder={placeholder} size={40} />
      <View style={styles.texts}>
        <PersianTextMediumComponent
          numberOfLines={isShort ? 1 : undefined}
          style={[styles.headline, { color: tones[tone] }]}
        >
          {headline}
        </PersianTextMediumComponent>
        {!!note && (
          <PersianTextRegularComponent numberOfLines={1} style={styles.line}>
            {note}
          </PersianTextRegularComponent>
        )}
        {advertisementId !== undefined && (
          <View style={styles.about}>
            <PersianTextRegularComponent style={styles.line}>برای فعالیت</PersianTextRegularComponent>
            <Touchable role="link" hitSlop={10} onPress={() => dispatch(advertisementShowRequest(advertisementId))}>
              <PersianTextRegularComponent
                style={styles.link}
              >{`روی آگهی${advertisementId}`}</PersianTextRegularComponent>
            </Touchable>
          </View>
        )}
      </View>
      {button && (
        <Touchable hitSlop={8} style={styles.button} onPress={() => dispatch(button.opens)}>
          <PersianTextRegularComponent style={styles.buttonText}>{button.text}</PersianTextRegularComponent>
        </Touchable>
      )}
      {!!phoneNumber && (
        <RoundButton
          label="تماس"
          icon="phone"
          color={colors.green}
          onPress={() => dispatch(contactBy('normal', phoneNumber))}
        />
      )}
      {isQuestion && (
        <>
          <RoundButton label="رد" icon="cancel" color={colors.dark} />
          <RoundButton label="قبول" icon="tick" color={colors.green} />
        </>
      )}
    </View>
  );
}

/**
 * Must have a key for each `tone` of `MessageCard`, since the headline's colour is looked up by
 * it.
 */
const tones = { good: colors.green, bad: '#EE4957', plain: colors.dark };

/**
 * `texts` takes the width that the picture and the buttons leave, so a long headline wraps instead
 * of pushing them out. The card has a minimum height, not a fixed one, and grows with those lines.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 72,
    paddingVertical: 12,
    paddingHorizontal: 15,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: '#EEF1F6',
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 4 },
  headline: { fontSize: 13, lineHeight: 22, textAlign: 'right' },
  about: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: 4 },
  line: { fontSize: 12, textAlign: 'right', color: colors.dark },
  link: { fontSize: 12, color: colors.blue },
  button: {
    height: 30,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 15,
    justifyContent: 'center',
  },
  buttonText: { fontSize: 12, color: colors.dark },
});
