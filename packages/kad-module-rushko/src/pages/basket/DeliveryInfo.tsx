import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { StyledText } from '../../ui/text/StyledText';

interface DeliveryInfoProps {
  icon?: ReactNode;
  text: string;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  fontColor?: string;
}

/** A label with its icon in front. */
export function DeliveryInfo({ icon, text, fontColor = theme.colors.charcoalDark, ...face }: DeliveryInfoProps) {
  return (
    <View style={styles.label}>
      {icon}
      <StyledText {...face} fontColor={fontColor} style={styles.text}>
        {text}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 10, backgroundColor: theme.colors.white },
  text: { flexShrink: 1 },
});
