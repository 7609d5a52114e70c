import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DropdownClose, DropdownOpen } from '../../icons/navigation';

export interface DropdownState {
  isOpen: boolean;
  toggleDropdown: () => void;
}

interface StoreDetailsDropdownProps extends DropdownState {
  headerContent: ReactNode;
  children: ReactNode;
}

export function StoreDetailsDropdown({ isOpen, toggleDropdown, headerContent, children }: StoreDetailsDropdownProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={isOpen}
      activeOpacity={0.7}
      onPress={toggleDropdown}
      style={styles.card}
    >
      <View style={styles.header}>
        <View style={styles.headerContent}>{headerContent}</View>
        {isOpen ? <DropdownOpen /> : <DropdownClose />}
      </View>
      {isOpen && children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colors.skyLight,
    backgroundColor: theme.colors.white,
  },
  header: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 20 },
  headerContent: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
