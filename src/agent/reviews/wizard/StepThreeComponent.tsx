/*
 * Shows the optional comment field and, below it, a line that accepts the terms, with a link to
 * them. The text is held by the parent, which receives it on a change and passes it back as the
 * value.
 */
import { StyleSheet, View } from 'react-native';
import { openTerms } from '../../../account/signUp/terms';
import { LinkButton } from '../../../kit/buttons/LinkButton';
import { TitledTextAreaComponent } from '../../../kit/fields/text/TitledTextAreaComponent';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import type { Str } from '../../../reference/values';

/** The comment, which may be left out. */
export const StepThreeComponent = ({ comment, onChange }: { comment: Str; onChange: (text: string) => void }) => (
  <>
    <TitledTextAreaComponent
      numberOfLines={6}
      placeholder="جزئیات تجربه همکاری با ایشان را بنویسید(اختیاری)"
      value={comment}
      onChange={onChange}
    />
    <View style={styles.terms}>
      <LinkButton text="شرایط و قوانین" onPress={openTerms} />
      <PersianTextRegularComponent style={styles.text}>{' ثبت نظر را قبول می کنم'}</PersianTextRegularComponent>
    </View>
  </>
);

/**
 * The reversed row puts the link before the text, so that both read as one sentence from right to
 * left.
 */
const styles = StyleSheet.create({
  terms: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 12, writingDirection: 'rtl', color: colors.dark },
});
