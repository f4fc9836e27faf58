import { type Ref, useState } from 'react';
import { Image, Platform, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { ImageCatalogue } from '../../kit/pictures/images';
import { colors } from '../../kit/theme/colors';

interface RoundedInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  iconName?: keyof typeof ImageCatalogue.inputs;
  error?: boolean;
}

/** A single-line field with a picture inside its right end. */
export function RoundedInputComponent({
  iconName = 'profile',
  error,
  onFocus,
  onBlur,
  style,
  ...rest
}: RoundedInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={styles.field}>
      <TextInput
        aria-label={rest.placeholder}
        aria-invalid={error}
        placeholderTextColor={colors.gray}
        underlineColorAndroid="transparent"
        blurOnSubmit={false}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        {...rest}
        style={[styles.input, isFocused && styles.focused, error && styles.wrong, style]}
      />
      <Image source={ImageCatalogue.inputs[iconName]} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { width: 293, alignSelf: 'center', justifyContent: 'center' },
  input: {
    height: 40,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 30,
    paddingVertical: 0,
    paddingLeft: 15,
    paddingRight: 40,
    backgroundColor: colors.white,
    fontFamily: 'IRANSansMobileFaNum',
    fontSize: 14,
    color: colors.dark,
    textAlign: 'right',
    // The border shows the focus, in the browser too.
    ...Platform.select({ web: { outlineStyle: 'none' as 'solid' } }),
  },
  focused: { borderColor: colors.blue },
  wrong: { borderColor: '#EE4957' },
  picture: { position: 'absolute', right: 15, width: 20, height: 20, pointerEvents: 'none' },
});
