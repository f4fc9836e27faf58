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
  /** Its place among its neighbours: margins, width, flex. `style` is its look. */
  containerStyle?: StyleProp<ViewStyle>;
  focusedStyle?: StyleProp<TextStyle>;
}

/** Every text input of the app is one of these. It shows `value`, which its parent may make of the typed text at will. */
export function TextBox({ ref, containerStyle, style, focusedStyle, onFocus, onBlur, ...props }: TextBoxProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current!);
  const keepCaret = useKeptCaret(input, props.value);
  const [isFocused, setIsFocused] = useState(false);

  // Android takes a single line that isn't aligned left for one that can scroll sideways, and keeps every drag on it
  // from the form around it (react-native issue 25594). So until it has the focus, a plain view takes its touches.
  const isCovered = Platform.OS === 'android' && !props.multiline && !isFocused;
  const takeFocus = () => {
    // After a `focus` that Android has refused, React Native would skip the next one as needless.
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
