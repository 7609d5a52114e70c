import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { theme } from '../theme';
import { CustomText } from './CustomText';

export interface EmptyStateProps {
  /** Above the title. */
  picture?: ReactNode;
  title?: string;
  description?: string;
  color?: string;
  testID?: string;
}

export function EmptyState({ picture, title, description, color = theme.colors.secondary, testID }: EmptyStateProps) {
  return (
    <View testID={testID} style={styles.container}>
      {picture && <View style={styles.picture}>{picture}</View>}
      <CustomText value={title} fontSize={20} fontFamily={Fonts.OpenSansBold700} fontColor={color} textAlign="center" />
      <CustomText
        value={description}
        fontSize={16}
        fontFamily={Fonts.OpenSansSemiBold600}
        fontColor={color}
        textAlign="center"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  picture: { marginBottom: 16 },
});
