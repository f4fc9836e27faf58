import { type Ref, useImperativeHandle, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { separator } from '../../../rules/prices';
import { colors } from '../../theme/colors';
import { FieldFrame } from '../FieldFrame';
import type { Frame } from '../frame';
import { useOwnValue } from '../useOwnValue';
import { readTyped, type TypedValue, type TypingRules } from './typedValue';
import { useGroupedCaret } from './useGroupedCaret';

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
  value?: TypedValue | null;
  onBlur?: () => void;
}

interface Props extends TextFieldProps {
  frame: Frame;
  onEdit?: (value: TypedValue) => void;
}

export function TextField(props: Props) {
  const {
    ref,
    frame,
    value = null,
    onEdit,
    onBlur,
    keyboardType = 'default',
    maxValue,
    isMoney = false,
    isDate = false,
    isYear = false,
    placeholder = '',
    placeholderTextColor = colors.dark,
    maxLength = 65535,
    multiline = false,
    numberOfLines = 4,
    returnKeyType = 'done',
    ...rest
  } = props;
  const isStackLook = frame.look === 'stack';
  const [shown, setShown] = useOwnValue<TypedValue | null>(props, value, isStackLook ? 'changed' : 'differs');
  const [isFocused, setIsFocused] = useState(false);

  // An explore field takes 0 for nothing typed yet.
  const text = shown === null || (shown === 0 && !isStackLook) ? '' : String(shown);
  const textInBox = isMoney ? separator(text, false) : text;
  const caret = useGroupedCaret(textInBox, isMoney);
  useImperativeHandle(ref, () => caret.input.current!);

  const edit = (typed: string) => {
    const edited = readTyped(typed, { keyboardType, maxValue, isMoney, isDate, isYear });
    caret.remember();
    setShown(edited);
    onEdit?.(edited);
  };

  return (
    <FieldFrame {...frame} needsTitle={!isStackLook}>
      <TextInput
        {...rest}
        ref={caret.input}
        aria-label={frame.title || placeholder}
        value={textInBox}
        onChangeText={edit}
        onFocus={() => setIsFocused(true)}
        onBlur={() => {
          setIsFocused(false);
          onBlur?.();
        }}
        keyboardType={keyboardType}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        maxLength={maxLength}
        multiline={multiline}
        numberOfLines={multiline ? numberOfLines : undefined}
        returnKeyType={returnKeyType}
        underlineColorAndroid="transparent"
        style={[
          styles.box,
          multiline ? [styles.lines, { height: numberOfLines * LINE + 22 }] : styles.line,
          !textInBox && styles.empty,
          isFocused && styles.focused,
        ]}
      />
    </FieldFrame>
  );
}

const LINE = 22;

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
    fontFamily: 'IRANSansMobileFaNum',
    fontSize: 13,
    color: colors.black,
    // The border shows the focus, in the browser too.
    ...Platform.select({ web: { outlineStyle: 'none' as 'solid' } }),
  },
  focused: { borderColor: colors.blue },
  // Or the browser cuts a long placeholder at its beginning.
  empty: { writingDirection: 'rtl' },
  line: { height: 44, borderRadius: 22, paddingHorizontal: 15, paddingVertical: 0, textAlign: 'center' },
  lines: {
    borderRadius: 15,
    paddingHorizontal: 15,
    paddingVertical: 10,
    lineHeight: LINE,
    textAlign: 'right',
    // Without a word typed the browser can't tell, and puts the dots of the placeholder on the wrong side.
    writingDirection: 'rtl',
    textAlignVertical: 'top',
  },
});
