/*
 * Lays brands out as a grid of pressable round pictures, with the name below where the component
 * asks for it. The shared carousel cuts the brands into slides and calls back here to draw each
 * one, while the tile handles the press.
 */
import type { MerchandisedComponent } from 'kad-contracts/pages';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { CircularImage } from '../../../shop/catalogue/CatalogueImage';
import { SCREEN_WIDTH } from '../../../ui/screenSize';
import { AutoscrollCarousel, type SlidingSectionProps } from './AutoscrollCarousel';
import { Tile } from './Tile';

/**
 * A slide must be as wide as the inside of the card, so the card's margin and padding come off on
 * both sides.
 */
const LIST_WIDTH = SCREEN_WIDTH - 2 * theme.margin - 2 * theme.padding;
/**
 * A quarter of the screen less room around the circle: at a width of 400 and a padding of 10 that
 * is 100 - 20 - 5 = 75.
 */
const IMAGE_SIZE = SCREEN_WIDTH / 4 - 2 * theme.padding - 5;

/** Round brand tiles, four to a row, on a card. */
export function BrandList(section: SlidingSectionProps) {
  return (
    <AutoscrollCarousel
      {...section}
      dynamicHeight
      width={LIST_WIDTH}
      getItem={(slide) => (
        <View style={styles.grid}>
          {slide.map((component) => (
            <Brand key={component.id} component={component} />
          ))}
        </View>
      )}
    />
  );
}

function Brand({ component }: { component: MerchandisedComponent }) {
  return (
    <Tile component={component} style={styles.tile}>
      <CircularImage imageId={component.imageId} size={IMAGE_SIZE} backgroundColor={component.backgroundColor} />
      {component.showDisplayName && (
        <CustomText
          value={component.displayName}
          fontSize={10}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={component.displayNameFontColor}
          textAlign="center"
          textTransform="uppercase"
        />
      )}
    </Tile>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '25%', alignItems: 'center', gap: 4, paddingVertical: 10, paddingHorizontal: 4 },
});
