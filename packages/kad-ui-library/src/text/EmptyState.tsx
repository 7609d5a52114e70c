import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { Fonts } from '../fonts';
import { theme } from '../theme';
import { CustomText } from './CustomText';

export interface EmptyStateProps {
  /** Above the title. */
  picture?: ReactNode;
  title?: string;
  titleTransform?: TextStyle['textTransform'];
  description?: string;
  color?: string;
  /** Under the texts. */
  children?: ReactNode;
  testID?: string;
}

export function EmptyState(props: EmptyStateProps) {
  const { picture, title, titleTransform, description, color = theme.colors.skyDark, children, testID } = props;
  return (
    <View testID={testID} style={styles.container}>
      {picture && <View style={styles.picture}>{picture}</View>}
      <CustomText
        value={title}
        accessibilityRole="header"
        fontSize={20}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={color}
        textAlign="center"
        textTransform={titleTransform}
      />
      {description !== undefined && (
        <CustomText
          value={description}
          fontSize={16}
          fontFamily={Fonts.OpenSansSemiBold600}
          fontColor={color}
          textAlign="center"
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    paddingHorizontal: 32,
  },
  picture: { marginBottom: 16 },
});
