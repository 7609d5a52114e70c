/*
 * Builds the two illustrated dialog titles, a logo or a picture above centred text. Both spread
 * the same base props, which make the text a header for screen readers.
 */
import { CuravoLogoAlt, CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export function LogoTitle({ text }: { text: string }) {
  return (
    <View style={styles.titleWithAsset}>
      <CuravoLogoAlt width={140} />
      <CustomText {...title} value={text} fontSize={18} lineHeight={22} fontFamily={Fonts.OpenSansBold700} />
    </View>
  );
}

/**
 * The picture gets a fixed square of 176, and the text is shown in capitals however it was
 * written.
 */
export function ImageTitle({ picture, text }: { picture: ReactNode; text: string }) {
  return (
    <View style={styles.titleWithAsset}>
      <View style={styles.headerImage}>{picture}</View>
      <CustomText
        {...title}
        value={text}
        fontSize={24}
        lineHeight={28}
        fontFamily={Fonts.OpenSansExtraBold800}
        textTransform="uppercase"
      />
    </View>
  );
}

/**
 * Shared by both titles; size and font are set by each.
 */
const title = { accessibilityRole: 'header', textAlign: 'center', fontColor: theme.colors.charcoalbase } as const;

const styles = StyleSheet.create({
  titleWithAsset: { alignItems: 'center', gap: theme.margin },
  headerImage: { width: 176, height: 176 },
});
