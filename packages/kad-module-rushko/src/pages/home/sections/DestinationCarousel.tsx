/*
 * Shows round icons in rows that slide sideways, without page dots. The shared carousel does the
 * slicing and turning, and each icon is a tile that handles its own press.
 */
import type { MerchandisedComponent } from 'kad-contracts/pages';
import { CustomText, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { NUMBER_OF_COMPONENTS_TO_SHOW } from '../../../constants';
import { CircularImage } from '../../../shop/catalogue/CatalogueImage';
import { SCREEN_WIDTH } from '../../../ui/screenSize';
import { AutoscrollCarousel, type SlidingSectionProps } from './AutoscrollCarousel';
import { Tile } from './Tile';

/**
 * A fifth of the screen less 16, to fit the tile's share of 20%: a width of 400 gives 80 - 16 =
 * 64.
 */
const IMAGE_SIZE = SCREEN_WIDTH / 5 - 16;

/** Round icons, five to a slide. */
export function DestinationCarousel(section: Pick<SlidingSectionProps, 'components' | 'autoScrollSeconds'>) {
  // Takes neither `viewAll` nor a slide size from the section. The size is fixed here to match the
  // tile width, and every icon can be reached by sliding: seven make a slide of five and one of
  // two.
  return (
    <AutoscrollCarousel
      {...section}
      numberOfComponentsToShow={NUMBER_OF_COMPONENTS_TO_SHOW}
      shouldShowPagination={false}
      getItem={(slide) => (
        <View style={styles.row}>
          {slide.map((component) => (
            <DestinationItem key={component.id} component={component} />
          ))}
        </View>
      )}
    />
  );
}

function DestinationItem({ component }: { component: MerchandisedComponent }) {
  return (
    <Tile component={component} style={styles.tile}>
      <CircularImage imageId={component.imageId} size={IMAGE_SIZE} backgroundColor={component.backgroundColor} />
      {component.showDisplayName && (
        <CustomText
          value={component.displayName}
          numberOfLines={3}
          fontSize={12}
          fontColor={component.displayNameFontColor}
          textAlign="center"
        />
      )}
    </Tile>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: theme.margin / 2 },
  tile: { width: '20%', alignItems: 'center', gap: 5 },
});
