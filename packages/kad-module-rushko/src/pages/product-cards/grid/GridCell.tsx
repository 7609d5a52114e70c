import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SCREEN_WIDTH } from '../../../ui/screenSize';
import { useUiLibraryProductCard } from '../card/CardBody';
import { GRID_GAP, getUiLibraryProductCardGridLayout, LEGACY_GRID_EDGE } from '../card/cardSizes';

const { horizontalPadding } = getUiLibraryProductCardGridLayout(SCREEN_WIDTH);

/** The place of one card in a list of two columns. The card takes `width="100%"`. */
export function GridCell({ index, productId, children }: { index: number; productId: string; children: ReactNode }) {
  const isUiLibraryCard = useUiLibraryProductCard();
  const edge = isUiLibraryCard ? horizontalPadding : LEGACY_GRID_EDGE;
  const [paddingLeft, paddingRight] = index % 2 === 0 ? [edge, GRID_GAP / 2] : [GRID_GAP / 2, edge];
  return (
    <View
      testID={isUiLibraryCard ? `ui-library-product-card-container-${productId}` : undefined}
      style={{ paddingLeft, paddingRight, paddingVertical: GRID_GAP / 2 }}
    >
      {children}
    </View>
  );
}
