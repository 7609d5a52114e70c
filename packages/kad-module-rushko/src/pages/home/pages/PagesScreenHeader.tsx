import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { CatalogueImage } from '../../../shop/catalogue/CatalogueImage';
import { ComponentTypes } from '../../../shop/catalogue/merchandising';

const { colors } = theme;

interface PagesScreenHeaderProps {
  screenName?: string;
  /** The kind of tile that opened the page. */
  screenType?: string;
  screenImageId?: string;
  displayNameFontColor?: string;
}

export function PagesScreenHeader({ screenName, screenType, screenImageId, ...look }: PagesScreenHeaderProps) {
  const isTinted = screenType === ComponentTypes.Banner || screenType === ComponentTypes.ProductCarousel;
  const isRound = screenType === ComponentTypes.Circular;
  return (
    <View style={[styles.band, { backgroundColor: isTinted ? colors.brindleLighter : colors.white }]}>
      <CustomText
        value={screenName}
        accessibilityRole="header"
        numberOfLines={2}
        fontSize={24}
        lineHeight={28}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={look.displayNameFontColor || colors.charcoalbase}
        textTransform="uppercase"
        style={styles.name}
      />
      <CatalogueImage
        imageId={screenImageId}
        contentFit={isRound ? 'contain' : 'cover'}
        style={[styles.image, { borderRadius: isRound ? 60 : 6.25 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: 80, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: theme.margin },
  name: { flex: 1 },
  image: { width: 60, height: 80 },
});
