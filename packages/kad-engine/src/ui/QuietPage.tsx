import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Emblem, type EmblemProps } from './Emblem';

interface QuietPageProps extends EmblemProps {
  title: string;
  text?: string;
  /** What the customer can do here. */
  children?: ReactNode;
  testID?: string;
}

/** A page with nothing on it but a drawing, a sentence and a way on. */
export function QuietPage({ drawing, company, title, text, children, testID }: QuietPageProps) {
  return (
    <View style={styles.page} testID={testID}>
      <View style={styles.emblem}>
        <Emblem drawing={drawing} company={company} />
      </View>
      <CustomText
        value={title}
        accessibilityRole="header"
        fontFamily={Fonts.OpenSansExtraBold800}
        fontSize="20px"
        lineHeight="28px"
        fontColor={theme.colors.charcoalbase}
        textAlign="center"
      />
      {text && (
        <CustomText
          value={text}
          fontSize="14px"
          lineHeight="22px"
          fontColor={theme.colors.greyLight}
          textAlign="center"
        />
      )}
      {children && <View style={styles.actions}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: theme.colors.coreWhite,
  },
  emblem: { marginBottom: 12 },
  actions: { alignSelf: 'stretch', marginTop: 16, gap: 8 },
});
