import type { Recommendation } from 'kad-contracts/suggestions';
import { resolveProductResponseMapping } from '../../delivery/bridge';
import { type BonusBuys, mapProductWithBonusBuys, type Product } from '../../delivery/products';
import { deliveryState } from '../../delivery/state';
import { getVariantInfo } from './cardStyles';

/** A product with its card's identity, and the text and icon of its label. */
export type NimbiDeckCard = Product & Omit<Recommendation, 'productMetadata'> & ReturnType<typeof getVariantInfo>;

/** The page's card styles must be in the cache by now. */
export function mapNimbiRecommendationToCard(
  { cardId, cardSetType, label, productMetadata }: Recommendation,
  bonusBuys?: BonusBuys,
): NimbiDeckCard {
  const product = mapProductWithBonusBuys({
    product: productMetadata,
    storeContexts: deliveryState().catalogue.storeContexts,
    bonusBuys,
    handleProductResponseMapping: resolveProductResponseMapping(),
  });
  if (!product) throw new Error('Rushko product mapping is unavailable');
  return { ...product, cardId, cardSetType, label, ...getVariantInfo(label) };
}

export const getChipLabel = ({ text, label }: NimbiDeckCard) => text.trim() || label;
