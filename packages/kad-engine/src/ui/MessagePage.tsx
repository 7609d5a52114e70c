import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Emblem, type EmblemProps } from './Emblem';

interface MessagePageProps extends Omit<EmblemProps, 'size'> {
  title: string;
  text?: string;
  /** What the customer can do here. */
  children?: ReactNode;
  testID?: string;
}

/** A page that holds only an emblem, a message and its buttons. */
export function MessagePage({ title, text, children, testID, ...emblem }: MessagePageProps) {
  // On a small phone the picture gives way, so that the buttons stay in sight.
  const emblemSize = useWindowDimensions().height < 700 ? 72 : 120;
  return (
    <View style={styles.page} testID={testID}>
      <View style={styles.emblem}>
        <Emblem {...emblem} size={emblemSize} />
      </View>
      <CustomText
        value={title}
        accessibilityRole="header"
        headingLevel={1}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontSize={20}
        lineHeight={28}
        fontColor={theme.colors.charcoalbase}
        textAlign="center"
      />
      {text && (
        <CustomText value={text} fontSize={14} lineHeight={22} fontColor={theme.colors.greyLight} textAlign="center" />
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
