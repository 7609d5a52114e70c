/*
 * Wraps its children in a square touch target whose required label names it for screen readers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

interface IconButtonProps extends TouchableOpacityProps {
  label: string;
  size?: number;
  children: ReactNode;
}

/**
 * `children` stays among the rest props and arrives with the spread, which comes last and so
 * overrides the role above.
 */
export function IconButton({ label, size = 44, style, ...touchable }: IconButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      style={[styles.button, { width: size, height: size }, style]}
      {...touchable}
    />
  );
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
