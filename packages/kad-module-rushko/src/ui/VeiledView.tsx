import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface VeiledViewProps {
  isVeiled: boolean;
  children: ReactNode;
}

/** While veiled, its content is pale, and out of reach for touches, the keyboard and the screen reader. */
export function VeiledView({ isVeiled, children }: VeiledViewProps) {
  // Browsers know only the attribute, which React Native's types lack.
  const inBrowser = { inert: isVeiled };
  return (
    <View>
      <View
        {...inBrowser}
        accessibilityElementsHidden={isVeiled}
        importantForAccessibility={isVeiled ? 'no-hide-descendants' : 'auto'}
      >
        {children}
      </View>
      {isVeiled && <View style={styles.veil} />}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});
