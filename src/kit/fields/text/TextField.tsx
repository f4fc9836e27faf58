/*
 * Turns typed text into a stored value and shows it in a bordered box within a frame, for both
 * looks. An edit runs through `readTyped`, whose result goes to the field's own value and to
 * `onEdit`; the box then shows a text derived from that value, not the raw input. Number fields
 * also hold the last edit in `typing` until they are left.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { separator } from '../../../rules/prices';
import { withRoomForText } from '../../text/fontScale';
import { colors } from '../../theme/colors';
import { FieldFrame } from '../FieldFrame';
import type { Frame } from '../frame';
import { useOwnValue } from '../useOwnValue';
import { TextBox } from './TextBox';
import { readTyped, type TypedValue, type TypingRules } from './typedValue';

type InputProps = Pick<
  TextInputProps,
  | 'placeholder'
  | 'placeholderTextColor'
  | 'maxLength'
  | 'multiline'
  | 'numberOfLines'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'blurOnSubmit'
  | 'secureTextEntry'
  | 'autoFocus'
  | 'autoComplete'
  | 'autoCapitalize'
>;

/** What the text fields of both designs take besides their frame. */
export interface TextFieldProps extends InputProps, TypingRules {
  ref?: Ref<TextInput>;
  /**
   * For an explore field the number 0 and the text '0' differ: only the number is shown as an
   * empty field.
   */
  value?: TypedValue | null;
  onBlur?: () => void;
}

interface Props extends TextFieldProps {
  frame: Frame;
  onEdit?: (value: TypedValue) => void;
}

/**
 * Empty or unreadable text counts as 0, so '' equals '000', and '85.' equals '85'.
 */
const amountOf = (text: string) => Number(text) || 0;

export function TextField(props: Props) {
  const {
    frame,
    value = null,
    onEdit,
    onBlur,
    keyboardType = 'default',
    maxValue,
    isMoney = false,
    measure,
    isDate = false,
    isYear = false,
    isPhoneNumber = false,
    placeholder = '',
    placeholderTextColor = colors.dark,
    maxLength = 65535,
    multiline = false,
    numberOfLines = 4,
    returnKeyType = 'done',
    ...rest
  } = props;
  const isStackLook = frame.look === 'stack';
  // With 'changed' a typed text stands while the parent repeats its old value; with 'differs' the
  // parent's next render brings its own value back.
  const [shown, setShown] = useOwnValue<TypedValue | null>(props, value, isStackLook ? 'changed' : 'differs');
  const isNumber = isMoney || !!measure;
  const [typing, setTyping] = useState('');

  // An explore field shows 0 as an empty field.
  const held = shown === null || (shown === 0 && !isStackLook) ? '' : String(shown);
  // The typed text of a number stays while it has the stored value: "85.", or "000" while its first digit is replaced.
  const text = typing && amountOf(typing) === amountOf(held) ? typing : held;

  // The result may be a number, such as 100 for a 250 above the cap. `typing` holds it without
  // separators, which are added at render.
  const edit = (typed: string) => {
    const edited = readTyped(typed, text, { keyboardType, maxValue, isMoney, measure, isDate, isYear, isPhoneNumber });
    if (isNumber) setTyping(String(edited));
    setShown(edited);
    onEdit?.(edited);
  };

  // A number field with a given `value` returns to it, so an edit that the parent didn't store is
  // dropped. Null counts as given and empties the field; if `value` is undefined, the field's own
  // value stays.
  const leave = () => {
    setTyping('');
    if (isNumber && props.value !== undefined) setShown(value);
    onBlur?.();
  };

  return (
    <FieldFrame {...frame} needsTitle={!isStackLook}>
      <TextBox
        {...rest}
        aria-label={frame.title || placeholder}
        value={isMoney ? separator(text, false) : text}
        onChangeText={edit}
        onBlur={leave}
        keyboardType={keyboardType}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        maxLength={maxLength}
        multiline={multiline}
        numberOfLines={multiline ? numberOfLines : undefined}
        returnKeyType={returnKeyType}
        style={[
          styles.box,
          multiline ? [styles.lines, { height: withRoomForText(numberOfLines * LINE) + 22 }] : styles.line,
          !text && styles.empty,
        ]}
        focusedStyle={styles.focused}
      />
    </FieldFrame>
  );
}

/**
 * Sets both the line height and the height of a multiline box. Four lines make 88 before
 * `withRoomForText`; the 22 added there covers two paddings of 10 and two borders of 1.
 */
const LINE = 22;

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
    fontSize: 13,
    color: colors.black,
  },
  focused: { borderColor: colors.blue },
  // Otherwise the browser cuts off the beginning of a long placeholder instead of its end.
  empty: { writingDirection: 'rtl' },
  line: { height: 44, borderRadius: 22, paddingHorizontal: 15, paddingVertical: 0, textAlign: 'center' },
  lines: {
    borderRadius: 15,
    paddingHorizontal: 15,
    paddingVertical: 10,
    lineHeight: LINE,
    textAlign: 'right',
    // While the field is empty, the browser would put the dots of the placeholder on the wrong side.
    writingDirection: 'rtl',
    textAlignVertical: 'top',
  },
});
