/*
 * Draws a rounded search box: a text input beside one icon button. It keeps no text of its own; an
 * edit goes to the parent through `onChange` and stays only if the parent passes it back as
 * `value`. Whether `value` is empty decides both the icon and the button's accessible name, while
 * a press reports null in either state.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { IconComponent } from '../../pictures/icons';
import { colors } from '../../theme/colors';
import { useScreen } from '../../theme/screen';
import { shadow } from '../../theme/shadow';
import { TextBox } from './TextBox';

interface SearchInputProps {
  value?: string | null;
  /** With the whole new text, or null when the box was cleared. */
  onChange: (text: string | null) => void;
  /**
   * Also the accessible name of the input.
   */
  placeHolder?: string;
  autoFocus?: boolean;
  iconSize?: number;
  /**
   * Turns the button off in both states, the clearing one too.
   */
  isIconDisabled?: boolean;
}

/** The search box above a list. It shows what its parent holds. */
export function SearchInput({
  value,
  onChange,
  placeHolder,
  autoFocus,
  iconSize = 14,
  isIconDisabled,
}: SearchInputProps) {
  // On a screen 360 wide the box is 320 wide.
  const { width } = useScreen();
  return (
    <View style={[styles.box, { width: width - 40 }]}>
      <TextBox
        role="searchbox"
        autoFocus={autoFocus}
        aria-label={placeHolder}
        value={value ?? ''}
        onChangeText={onChange}
        placeholder={placeHolder}
        placeholderTextColor="#A2AABB"
        returnKeyType="search"
        containerStyle={styles.field}
        style={styles.input}
      />
      <Pressable
        role="button"
        aria-label={value ? 'پاک کردن جستجو' : 'جستجو'}
        disabled={isIconDisabled}
        onPress={() => onChange(null)}
        style={styles.button}
      >
        <IconComponent name={value ? 'cancel' : 'search'} size={iconSize} color={colors.dark} />
      </Pressable>
    </View>
  );
}

/**
 * The button is 44 high in a box of 40, so, centred, it reaches 2 beyond the top and the bottom
 * edge.
 */
const styles = StyleSheet.create({
  box: {
    height: 40,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
    ...shadow(`0 1px 4px ${colors.transparentBlack}`),
  },
  field: { flex: 1 },
  input: {
    height: 40,
    paddingVertical: 0,
    paddingRight: 18,
    textAlign: 'right',
    fontSize: 13,
    color: colors.black,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
