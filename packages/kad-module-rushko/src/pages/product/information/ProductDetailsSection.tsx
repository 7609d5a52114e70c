import { HtmlText, hasVisibleHtmlText } from 'kad-engine';
import { LinearGradient } from 'kad-platform/linear-gradient';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SectionHeading } from '../SectionHeading';

const { colors } = theme;
const COLLAPSED_HEIGHT = 140;
/** Over the line that the clipping cuts through. */
const FADE = ['rgba(255, 255, 255, 0)', colors.white, colors.white] as const;

interface Descriptions {
  shortDescription: string;
  longDescription: string;
}

export function ProductDetailsSection(texts: Descriptions) {
  const [isOpen, setIsOpen] = useState(false);
  const [collapsedHeight, setCollapsedHeight] = useState(0);
  const [fullHeight, setFullHeight] = useState(0);
  const lineLimit = !hasVisibleHtmlText(texts.shortDescription) && hasVisibleHtmlText(texts.longDescription) ? 5 : 1;
  const hasMore = collapsedHeight > 0 && fullHeight > Math.min(collapsedHeight, COLLAPSED_HEIGHT);

  return (
    <View>
      <SectionHeading value="Product Information" style={styles.heading} />
      <View style={!isOpen && styles.collapsed}>
        <View onLayout={({ nativeEvent }) => !isOpen && setCollapsedHeight(nativeEvent.layout.height)}>
          <Description {...texts} numberOfLines={isOpen ? undefined : lineLimit} />
        </View>
        {!isOpen && collapsedHeight > COLLAPSED_HEIGHT && <LinearGradient colors={FADE} style={styles.fade} />}
      </View>
      {/* An unseen copy tells whether the whole text is taller. It goes when it has told, or it would lengthen the page. */}
      {!hasMore && (
        <View
          aria-hidden
          style={styles.unseen}
          onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
        >
          <Description {...texts} />
        </View>
      )}
      {hasMore && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.link}
        >
          <TouchRoom />
          <CustomText value={isOpen ? 'Read Less' : 'Read more'} style={styles.linkText} />
        </TouchableOpacity>
      )}
    </View>
  );
}

function Description({ shortDescription, longDescription, numberOfLines }: Descriptions & { numberOfLines?: number }) {
  return (
    <View style={styles.description}>
      <HtmlText html={shortDescription} baseStyle={styles.short} />
      <HtmlText html={longDescription} baseStyle={styles.long} defaultTextProps={{ numberOfLines }} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 24, marginBottom: 16 },
  collapsed: { maxHeight: COLLAPSED_HEIGHT, overflow: 'hidden' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 20, pointerEvents: 'none' },
  unseen: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, zIndex: -1, pointerEvents: 'none' },
  description: { gap: 24 },
  short: { fontFamily: Fonts.OpenSansSemiBold600, color: colors.charcoalDark },
  long: { color: colors.greyLight },
  link: { alignSelf: 'flex-start', marginTop: 8 },
  linkText: { fontSize: 12, fontFamily: Fonts.OpenSansBold700, color: colors.brindleTeal },
});
