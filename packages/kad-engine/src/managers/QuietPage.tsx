import { CustomText, Fonts, theme } from 'kad-ui-library';
import { Drawing, Line } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface QuietPageProps {
  /** A line drawing on a 24 grid. */
  drawing: string;
  title: string;
  text?: string;
  /** What the customer can do here. */
  children?: ReactNode;
  testID?: string;
}

/** A page with nothing on it but a drawing, a sentence and a way on. */
export function QuietPage({ drawing, title, text, children, testID }: QuietPageProps) {
  return (
    <View style={styles.page} testID={testID}>
      <View style={styles.disc}>
        <Drawing viewBox="0 0 24 24" width={56} height={56}>
          <Line d={drawing} stroke={theme.colors.brindleDark} strokeWidth={1.5} />
        </Drawing>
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
  disc: {
    width: 120,
    height: 120,
    marginBottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 60,
    backgroundColor: theme.colors.brindleLight,
  },
  actions: { alignSelf: 'stretch', marginTop: 16, gap: 8 },
});
