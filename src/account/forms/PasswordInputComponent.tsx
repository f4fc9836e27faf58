/*
 * Wraps the titled text field for passwords. The text is hidden except while the eye is held down,
 * and the caller keeps the typed value.
 */
import { type ComponentProps, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { TextInputFieldComponent } from '../../kit/fields/text/TextInputFieldComponent';
import { ImageCatalogue } from '../../kit/pictures/images';

interface PasswordInputProps extends Omit<ComponentProps<typeof TextInputFieldComponent>, 'onChange'> {
  style?: StyleProp<ViewStyle>;
  /**
   * Replaces the field's own handler type, so callers receive a plain string.
   */
  onChange?: (text: string) => void;
}

/** A field for a password, with a title and an eye that shows the password while it is pressed. */
export function PasswordInputComponent({ style, onChange, ...field }: PasswordInputProps) {
  // Set on press and cleared on release, so the password does not stay readable afterwards.
  const [isShown, setIsShown] = useState(false);
  // The length limit and capitalisation stand before the spread and can be replaced by the caller.
  // Hiding and the change handler stand after it, so passed props cannot switch them off.
  return (
    <View style={style}>
      <TextInputFieldComponent
        maxLength={255}
        autoCapitalize="none"
        {...field}
        secureTextEntry={!isShown}
        onChange={(text) => onChange?.(String(text))}
      />
      <Touchable
        aria-label="نمایش رمز عبور"
        hitSlop={10}
        style={styles.eye}
        onPressIn={() => setIsShown(true)}
        onPressOut={() => setIsShown(false)}
      >
        <Image source={ImageCatalogue.updatePasswordEye} style={styles.picture} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  eye: { position: 'absolute', left: 35, bottom: 20 },
  picture: { width: 20, height: 20 },
});
