import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage } from '../ui/FormPage';

interface GatePageProps {
  title: string;
  titleSize?: string;
  text: string;
  buttons: ReactNode;
  children: ReactNode;
}

export function GatePage({ title, titleSize = '26px', text, buttons, children }: GatePageProps) {
  return (
    <FormPage buttons={buttons}>
      <View style={styles.intro}>
        <CustomText
          value={title}
          accessibilityRole="header"
          fontSize={titleSize}
          lineHeight="32px"
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={theme.colors.charcoalBaseBlack}
          textAlign="center"
          textTransform="uppercase"
        />
        <CustomText
          value={text}
          fontSize="16px"
          lineHeight="22px"
          fontColor={theme.colors.greyLight}
          textAlign="center"
        />
      </View>
      {children}
    </FormPage>
  );
}

const styles = StyleSheet.create({ intro: { gap: 16, marginBottom: 32 } });
