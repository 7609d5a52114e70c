/*
 * Shows departments as one sideways scrolling row of pressable squares with optional names. The
 * row is drawn in two steps: at first just the tiles that can be in sight, then the rest once the
 * first page is shown.
 */
import type { MerchandisedComponent } from 'kad-contracts/pages';
import { useIsFirstPageShown } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CatalogueImage } from '../../../shop/catalogue/CatalogueImage';
import { DEPARTMENT_TILE_SIZE } from '../../../shop/catalogue/sectionSizes';
import { SCREEN_WIDTH } from '../../../ui/screenSize';
import { Tile } from './Tile';

const { colors, margin } = theme;

/**
 * Rounded up so that a tile cut off by the screen's edge is drawn too. With a width of 390 and
 * squares of 100, 3.9 becomes 4. The tiles are wider than their squares, so this count is enough
 * to fill the screen.
 */
const TILES_ON_SCREEN = Math.ceil(SCREEN_WIDTH / DEPARTMENT_TILE_SIZE);

/** A shop has a dozen or two departments: too few for a recycling list. */
export function DepartmentCarousel({ components }: { components: MerchandisedComponent[] }) {
  const isFirstPageShown = useIsFirstPageShown();
  // Both lists begin with the same components under the same keys, so the first tiles stay mounted
  // when the others join them.
  const shown = isFirstPageShown ? components : components.slice(0, TILES_ON_SCREEN);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {shown.map((component) => (
        <DepartmentCarouselItem key={component.id} component={component} />
      ))}
    </ScrollView>
  );
}

function DepartmentCarouselItem({ component }: { component: MerchandisedComponent }) {
  // The press event carries the department's name as an extra field, empty when the component has
  // none.
  return (
    <Tile component={component} eventProps={{ content_department: component.displayName ?? '' }} style={styles.tile}>
      <View style={[styles.square, { backgroundColor: component.backgroundColor || colors.white }]}>
        <CatalogueImage imageId={component.imageId} contentFit="contain" style={styles.image} />
      </View>
      {component.showDisplayName && (
        <CustomText
          value={component.displayName}
          fontSize={12}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={component.displayNameFontColor}
          textAlign="center"
          style={styles.name}
        />
      )}
    </Tile>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: margin / 2, paddingBottom: margin },
  // The name may use the gap beside the square, or "Household" would break on a small phone.
  tile: { width: DEPARTMENT_TILE_SIZE + 14, alignItems: 'center' },
  square: { width: DEPARTMENT_TILE_SIZE, height: DEPARTMENT_TILE_SIZE, padding: 4, borderRadius: 15 },
  image: { flex: 1 },
  name: { marginTop: 5, paddingHorizontal: 2 },
});
