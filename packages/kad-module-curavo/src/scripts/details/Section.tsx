import { CustomText } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { sectionStyles } from '../../ui/sectionStyles';

export interface SectionProps {
  title: string;
  testID?: string;
  children: ReactNode;
}

export function Section({ title, testID, children }: SectionProps) {
  return (
    <View testID={testID} style={styles.section}>
      <CustomText value={title} accessibilityRole="header" style={sectionStyles.title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
