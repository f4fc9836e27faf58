import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { withCappedScale } from '../../text/fontScale';
import { useKeptCaret } from './useKeptCaret';

export interface TextBoxProps extends Omit<TextInputProps, 'onChange'> {
  ref?: Ref<TextInput>;
  value: string;
  /** For its margins, width and flex. `style` is for its look. */
  containerStyle?: StyleProp<ViewStyle>;
  focusedStyle?: StyleProp<TextStyle>;
}

/** The base of every text input of the app. It shows `value`, which may differ from the typed text. */
export function TextBox({ ref, containerStyle, style, focusedStyle, onFocus, onBlur, ...props }: TextBoxProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current!);
  const keepCaret = useKeptCaret(input, props.value);
  const [isFocused, setIsFocused] = useState(false);

  // On Android a single-line input that isn't aligned left counts as scrollable, and then the form around it can't be
  // scrolled by it (react-native issue 25594). So until it has the focus, a plain view over it takes the touches.
  const isCovered = Platform.OS === 'android' && !props.multiline && !isFocused;
  const takeFocus = () => {
    // If Android has refused a `focus`, React Native still takes the input for focused, and would ignore the next one.
    input.current?.blur();
    input.current?.focus();
  };

  return (
    <View style={containerStyle}>
      <TextInput
        underlineColorAndroid="transparent"
        {...props}
        ref={input}
        onChange={keepCaret}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        {...withCappedScale([styles.input, style, isFocused && focusedStyle])}
      />
      {isCovered && (
        <Pressable
          accessible={false}
          focusable={false}
          importantForAccessibility="no"
          android_disableSound
          onPress={props.readOnly ? undefined : takeFocus}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  input: {
    flexGrow: 1,
    fontFamily: 'IRANSansMobileFaNum',
    // The caret or the border shows the focus, in the browser too.
    ...Platform.select({ web: { outlineStyle: 'none' as 'solid' } }),
  },
});
