import { generateTestId, getComponentFromRegistry, theme } from 'kad-engine';
import { StyleSheet, View } from 'react-native';
import { SmartBasketJourney } from '../constants';
import type { Product } from './products';

const CARD_WIDTH = 150;
export const CARD_HEIGHT = 260;
const ROW_GAP = 8;

interface ProductCardProps {
  product: Product;
  addToBasketPosition: number;
  addToBasketJourney?: string;
  borderColor?: string;
  /** Scales the card to a grid's cell. */
  gridWidth?: number;
}

/** The delivery package's card, which reads its own basket line and stepper. */
export function ProductCard({ gridWidth, ...card }: ProductCardProps) {
  const Card = getComponentFromRegistry('kad-module-rushko-Card');
  if (!Card) return null;
  const scale = gridWidth ? gridWidth / CARD_WIDTH : 1;
  return (
    <View
      testID={generateTestId(`product-card-${card.product.id}`)}
      style={!!gridWidth && { width: gridWidth, height: CARD_HEIGHT * scale, marginBottom: ROW_GAP }}
    >
      <View style={[styles.card, { transform: [{ scale }] }]}>
        <Card
          // A list recycles this wrapper; the card keeps state of its own.
          key={card.product.id}
          variant="small"
          disableLongPress
          addToBasketJourney={SmartBasketJourney.RECIPE_BASKET_JOURNEY}
          borderColor={theme.colors.skyBase}
          {...card}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ card: { width: CARD_WIDTH, minHeight: CARD_HEIGHT, transformOrigin: 'top left' } });
