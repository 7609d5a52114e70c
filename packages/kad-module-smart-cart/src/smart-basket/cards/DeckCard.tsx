/*
 * Adapts a card of the deck to the product card found in the registry, adding the colours, chip
 * text and icon of its label. The caller's props are spread first, so the ones set here win over
 * them. The place changes nothing but the border.
 */
import { getComponentFromRegistry } from 'kad-engine';
import type { RegistryComponents } from 'kad-engine/registry';
import { SvgText } from 'kad-platform/svg-text';
import { theme } from 'kad-ui-library';
import type { ComponentProps, Ref } from 'react';
import { SomethingNewIcon } from '../../icons/labels';
import { getLabelIconSize, getVariantColors } from './cardStyles';
import { getChipLabel, type NimbiDeckCard } from './mapping';

const { colors } = theme;

type ProductCardProps = ComponentProps<RegistryComponents['kad-module-rushko-Card']>;

/**
 * Takes the handle's type out of the card's own ref prop, so the two cannot drift apart.
 */
export type ProductCardHandle = NonNullable<ProductCardProps['ref']> extends Ref<infer Handle> ? Handle : never;

interface DeckCardProps extends Omit<ProductCardProps, 'product'> {
  card: NimbiDeckCard;
  /** Decides the border: glowing on top, pale in the background. */
  place: 'top' | 'incoming' | 'background';
}

/** The delivery package's product card, large and under its label's chip. */
export function DeckCard({ card, place, ...props }: DeckCardProps) {
  const Card = getComponentFromRegistry('kad-module-rushko-Card');
  // Without a registered card nothing is drawn, and a ref passed in stays empty.
  if (!Card) return null;
  const { color, border, gradientColors, gradientAngle, textColor } = getVariantColors(card.label);
  return (
    <Card
      {...props}
      product={card}
      variant="large"
      hideQuantitySetter
      label={getChipLabel(card)}
      icon={<CardLabelIcon xml={card.svgXml} />}
      labelColor={textColor ?? colors.white}
      chipBackgroundColor={color}
      chipGradientColors={gradientColors}
      chipGradientAngle={gradientAngle}
      borderColor={place === 'background' ? colors.skyLight : border}
      borderGradientColors={place === 'top' ? gradientColors : undefined}
    />
  );
}

/**
 * An icon is sized by the width and height written in its own markup; a label without one gets the
 * default icon.
 */
const CardLabelIcon = ({ xml }: { xml?: string }) =>
  xml ? <SvgText xml={xml} {...getLabelIconSize(xml)} /> : <SomethingNewIcon />;
