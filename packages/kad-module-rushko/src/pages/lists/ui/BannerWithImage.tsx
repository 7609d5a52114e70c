/*
 * Draws a coloured banner with a two-line heading and a body text on the left and an optional icon
 * on the right. The background is the first child, so the texts and icon are painted over it. It
 * gets no positioning here: a node that does not place itself absolutely would take up room in the
 * row.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const { colors, padding } = theme;

interface BannerWithImageProps {
  /** Covers the banner. */
  backgroundImage: ReactNode;
  backgroundColor: string;
  headingLineOne: string;
  headingLineTwo: string;
  body: string;
  icon?: ReactNode;
}

export function BannerWithImage(props: BannerWithImageProps) {
  const { backgroundImage, backgroundColor, headingLineOne, headingLineTwo, body, icon } = props;
  return (
    <View style={[styles.banner, { backgroundColor }]}>
      {backgroundImage}
      <View style={styles.texts}>
        <View accessible accessibilityRole="header">
          <CustomText value={headingLineOne} fontFamily={Fonts.OpenSansRegular400} style={styles.heading} />
          <CustomText
            value={headingLineTwo}
            fontFamily={Fonts.OpenSansExtraBold800}
            lineHeight={24}
            style={styles.heading}
          />
        </View>
        <CustomText value={body} fontFamily={Fonts.OpenSansRegular400} style={styles.body} />
      </View>
      <View>{icon}</View>
    </View>
  );
}

/**
 * The texts stop at 66% of the row's width, which leaves the rest for the icon and the visible
 * part of the background; `overflow` clips whatever reaches past the banner.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingHorizontal: padding,
    paddingVertical: 1.3 * padding,
  },
  texts: { width: '66%' },
  heading: { fontSize: 24, color: colors.white, textTransform: 'uppercase' },
  body: { marginTop: 3, fontSize: 14, color: colors.white },
});
