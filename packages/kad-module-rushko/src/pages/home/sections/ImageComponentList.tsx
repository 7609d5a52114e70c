/*
 * Draws picture creatives in a wrapping grid, slide by slide through the shared carousel. Each
 * creative gets its size from its component type and is then drawn either as an advertisement or
 * as a pressable tile with a picture. Titles lie over the bottom of the picture.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { CatalogueImage } from '../../../shop/catalogue/CatalogueImage';
import { ComponentMediaType, ComponentTypes } from '../../../shop/catalogue/merchandising';
import type { FilledComponent } from '../../../shop/catalogue/pageSections';
import { getComponentDimensions } from '../../../shop/catalogue/sectionSizes';
import { GamAdComponent } from '../ads/GamAdComponent';
import { AutoscrollCarousel, type SlidingSectionProps } from './AutoscrollCarousel';
import { Tile } from './Tile';

const { colors, padding } = theme;

/** Landscape, portrait, square and banner creatives. */
export function ImageComponentList(section: SlidingSectionProps) {
  return (
    <AutoscrollCarousel
      {...section}
      getItem={(slide) => (
        <View style={styles.grid}>
          {slide.map((component) => (
            <ImageComponentListItem key={component.id} component={component} />
          ))}
        </View>
      )}
    />
  );
}

function ImageComponentListItem({ component }: { component: FilledComponent }) {
  // Worked out before the branch, so an advertisement fills the same frame as a picture of its
  // type and the grid keeps its shape.
  const size = getComponentDimensions(component.componentTypeId);
  // An advertisement is not wrapped in a tile, so the tile's event and link do not apply to it.
  if (component.mediaType === ComponentMediaType.GoogleAdComponent) {
    return (
      <View style={[styles.frame, size]}>
        <GamAdComponent component={component} width={size.width} />
      </View>
    );
  }
  // A banner gets no titles, even when its component asks for the name to be shown.
  const hasTitles = component.showDisplayName && component.componentTypeId !== ComponentTypes.Banner;
  return (
    <Tile
      component={component}
      style={[styles.frame, size, { backgroundColor: component.backgroundColor || colors.white }]}
    >
      <CatalogueImage imageId={component.imageId} style={StyleSheet.absoluteFill} />
      {hasTitles && !!component.displayName && (
        <Titles text={component.displayName} color={component.displayNameFontColor} />
      )}
    </Tile>
  );
}

function Titles({ text, color }: { text: string; color?: string }) {
  // Splits off the first word for the heavier line: "Fresh fruit daily" gives "Fresh" above "fruit
  // daily". A single word leaves `rest` empty, and the second line is not drawn.
  const [first, ...rest] = text.split(' ');
  const look = { fontSize: 20, fontColor: color, textTransform: 'uppercase', style: styles.strip } as const;
  return (
    <View style={styles.titles}>
      <CustomText {...look} value={first} fontFamily={Fonts.OpenSansExtraBold800} />
      {rest.length > 0 && (
        <CustomText {...look} value={rest.join(' ')} fontFamily={Fonts.OpenSansRegular400} lineHeight={25} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: padding,
    paddingHorizontal: padding,
  },
  frame: { justifyContent: 'flex-end', borderRadius: 15, overflow: 'hidden' },
  titles: { alignItems: 'flex-start', marginBottom: 12, marginRight: 8 },
  strip: { paddingHorizontal: 8, backgroundColor: colors.white },
});
