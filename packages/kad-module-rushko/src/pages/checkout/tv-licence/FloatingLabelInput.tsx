import { CustomText, Fonts, focusRing, theme } from 'kad-ui-library';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

const { colors } = theme;

interface FloatingLabelInputProps extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> {
  label: string;
  icon: ReactNode;
}

/** Its label lies in the empty field, and moves up to make room for the text. */
export function FloatingLabelInput({ label, icon, ...input }: FloatingLabelInputProps) {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <View style={[styles.field, hasFocus && focusRing]}>
      {icon}
      <View style={styles.column}>
        <CustomText value={label} aria-hidden style={[styles.label, (hasFocus || !!input.value) && styles.raised]} />
        <TextInput
          {...input}
          accessibilityLabel={label}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
          style={styles.input}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.skyDark,
  },
  column: { flex: 1, alignSelf: 'stretch' },
  label: { position: 'absolute', top: 16, fontSize: 16, color: colors.greyLighter, pointerEvents: 'none' },
  raised: { top: 6, fontSize: 12 },
  input: {
    flex: 1,
    padding: 0,
    paddingTop: 18,
    fontSize: 16,
    fontFamily: Fonts.OpenSansRegular400,
    color: colors.charcoalbase,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
