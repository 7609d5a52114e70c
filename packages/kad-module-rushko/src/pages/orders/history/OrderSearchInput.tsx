/*
 * A search field with a magnifier, a focus ring and a cross that clears it. The text belongs to
 * the caller, who passes `value` and takes changes through `onChangeText`; the component itself
 * keeps just its focus, for the ring.
 */
import { Fonts, focusRing, theme } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { CloseButtonIcon, MagnifierIcon } from '../../../icons/kitIcons';

const { colors } = theme;

interface OrderSearchInputProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  /** Shows the cross. */
  isSearching: boolean;
  /** The caller empties `value`. */
  onClear: () => void;
  /**
   * Goes to the outer frame, not to the text field. The focus ring comes after it and wins where
   * both set the same property.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * `field` gathers the remaining props, among them `value` and `testID`, and passes them on to the
 * `TextInput`. The placeholder doubles as its accessible name.
 */
export function OrderSearchInput({ isSearching, onClear, style, ...field }: OrderSearchInputProps) {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Focus returns to the field, so the customer can type anew at once, even though the cross
  // vanishes when the caller ends the search.
  const clear = () => {
    input.current?.focus();
    onClear();
  };
  return (
    <View style={[styles.frame, style, isFocused && focusRing]}>
      <MagnifierIcon size={20} color={colors.black} />
      <TextInput
        {...field}
        ref={input}
        role="searchbox"
        accessibilityLabel={field.placeholder}
        placeholderTextColor={colors.greyLight}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.field}
      />
      {isSearching && (
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="Clear" onPress={clear}>
          <CloseButtonIcon size={44} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: 12,
    borderRadius: 10,
    backgroundColor: colors.skyBase,
  },
  // The frame wears the focus ring.
  field: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    paddingHorizontal: 12,
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 14,
    color: colors.charcoalDark,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
