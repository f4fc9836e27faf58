/*
 * Draws a text box with a round border and lays a small picture over its right end. The border is
 * gray at rest, blue with the focus and red on an error.
 */
import { Image, StyleSheet, View } from 'react-native';
import { TextBox, type TextBoxProps } from '../../kit/fields/text/TextBox';
import { ImageCatalogue } from '../../kit/pictures/images';
import { colors } from '../../kit/theme/colors';

interface RoundedInputProps extends TextBoxProps {
  iconName?: keyof typeof ImageCatalogue.inputs;
  error?: boolean;
}

/** A single-line field with a picture inside its right end. */
export function RoundedInputComponent({ iconName = 'profile', error, style, ...rest }: RoundedInputProps) {
  // The placeholder doubles as the accessible name, unless the caller passes an `aria-label`. The
  // focus style is dropped during an error, since it would otherwise paint over the red border.
  return (
    <View style={styles.field}>
      <TextBox
        aria-label={rest.placeholder}
        aria-invalid={error}
        placeholderTextColor={colors.gray}
        blurOnSubmit={false}
        {...rest}
        style={[styles.input, error && styles.wrong, style]}
        focusedStyle={!error && styles.focused}
      />
      <View style={styles.icon}>
        <Image source={ImageCatalogue.inputs[iconName]} style={styles.picture} />
      </View>
    </View>
  );
}

/**
 * The picture covers the stretch from 15 to 35 points from the right, so the padding of 40 keeps
 * the text 5 points away from it.
 */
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
    fontSize: 14,
    color: colors.dark,
    textAlign: 'right',
  },
  focused: { borderColor: colors.blue },
  wrong: { borderColor: '#EE4957' },
  // On a view, since `pointerEvents` has no effect on pictures and texts on Android.
  icon: { position: 'absolute', right: 15, pointerEvents: 'none' },
  picture: { width: 20, height: 20 },
});
