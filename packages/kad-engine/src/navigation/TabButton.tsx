import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ComponentType } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { generateTestId } from '../core/testIds';

interface TabButtonProps {
  title: string;
  isFocused: boolean;
  Icon: ComponentType<{ color: string }>;
  onPress: () => void;
  accessibilityLabel?: string;
}

export function TabButton({ title, isFocused, Icon, onPress, accessibilityLabel = title }: TabButtonProps) {
  const color = isFocused ? theme.colors.brindleTeal : theme.colors.charcoalbase;
  return (
    <Pressable
      role="tab"
      aria-selected={isFocused}
      aria-label={accessibilityLabel}
      testID={generateTestId(`bottom-tab-${title.replaceAll(' ', '-')}`)}
      onPress={onPress}
      style={styles.button}
    >
      <Icon color={color} />
      <CustomText
        value={title}
        fontFamily={Fonts.OpenSansBold700}
        fontSize={12}
        fontColor={color}
        style={styles.title}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'flex-end', minWidth: 44, minHeight: 56, paddingVertical: 8 },
  title: { marginTop: 4 },
});
