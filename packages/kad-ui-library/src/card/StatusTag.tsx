import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Fonts } from '../fonts';
import { Spacer } from '../Spacer';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

export interface StatusTagProps {
  label?: string;
  icon?: ReactNode;
  backgroundColor?: string;
  fontColor?: string;
  fontFamily?: string;
  fontSize?: number;
  padding?: number;
  margin?: number;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
}

export function StatusTag({
  label,
  icon,
  backgroundColor = theme.colors.curavoHighlight,
  fontColor = theme.colors.curavoDarkTeal,
  fontFamily = Fonts.OpenSansSemiBold600,
  fontSize = 12,
  padding = 4,
  margin = 0,
  borderRadius = 4,
  style,
}: StatusTagProps) {
  return (
    <View style={[styles.tag, { padding, margin, borderRadius, backgroundColor }, style]}>
      {icon ? <Spacer marginRight={8}>{icon}</Spacer> : null}
      <CustomText
        value={label}
        fontSize={fontSize}
        fontFamily={fontFamily}
        fontColor={fontColor}
        style={{ flexShrink: 1 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
});
