import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * An `aria-label` on the control itself must repeat the texts in it, hidden ones too. So the label lies over the texts,
 * and they are hidden from screen readers.
 */
export function spokenAs(label: string | undefined, children: ReactNode) {
  if (!label) return { accessibilityLabel: label, children };
  return {
    accessibilityLabel: undefined,
    children: (
      <>
        <View role="img" aria-label={label} style={styles.label} />
        <View aria-hidden style={styles.texts}>
          {children}
        </View>
      </>
    ),
  };
}

const styles = StyleSheet.create({
  label: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  // The children stay the control's own for its layout.
  texts: { display: 'contents' },
});
