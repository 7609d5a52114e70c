/*
 * Shows product cards in many combinations of price, tag, banner, rating and size. The constants
 * describe products and labels, and the groups spread them into new objects to vary one detail
 * without touching the original. ShopCard adds what a card needs to be used: a quantity and
 * whether its stepper is open. That state belongs to a single card, so cards do not affect each
 * other.
 */
import { ProductCard, ProductCardEnums, type ProductCardProps, QuantitySetter, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Group } from '../Group';
import { groceries } from '../groceries';

const { ProductCardVariant, ProductCardBannerType, ProductTag } = ProductCardEnums;
const { colors } = theme;
const nothing = () => {};

const milk = {
  id: 'milk',
  name: 'Full Cream Fresh Milk 2 L',
  imageUrl: groceries.milk,
  price: { currencySymbol: 'R', standardPrice: 36.99 },
};
/**
 * Has both prices, and showStandardPrice asks for the old one beside the new. The difference,
 * 34.99 - 27.99 = 7, is what the `saving` tag states, so the two must be changed together.
 */
const bread = {
  id: 'bread',
  name: 'Stone-Ground Wholewheat Loaf with Sunflower, Pumpkin and Linseed, Thick Sliced 800 g',
  imageUrl: groceries.bread,
  price: {
    currencySymbol: 'R',
    standardPrice: 34.99,
    savingsAndPromotionalPrice: 27.99,
    savingsAndPromotionalColor: colors.specialRed,
    showStandardPrice: true,
  },
};
/**
 * The label for the price per kilogram is ready-made text; it is not worked out from standardPrice
 * and has to be kept in step by hand.
 */
const apples = {
  id: 'apples',
  name: 'Royal Gala Apples Loose Per Kg',
  imageUrl: groceries.apple,
  price: { currencySymbol: 'R', standardPrice: 17.49, weightedPriceLabel: 'R34.99 p/kg' },
};

/**
 * "as const" keeps leftIcon a literal type. The labels without an icon below do not need it.
 */
const inAnHour = { title: '60 min', leftIcon: 'rushko', foregroundColor: colors.brindleTeal } as const;
const today = { title: 'Today 14:00 - 16:00', leftIcon: 'oneDay', foregroundColor: colors.brindleHyperGreen } as const;
const saving = { title: 'SAVE R7', foregroundColor: colors.white, backgroundColor: colors.specialRed };
const pair = {
  title: 'Buy any 2 for R60 with your card',
  foregroundColor: colors.white,
  backgroundColor: colors.kudoSavings,
  onPress: nothing,
};

/** A card as a list shows it: the stepper opens over it. */
function ShopCard({ startWith = 0, ...card }: ProductCardProps & { startWith?: number }) {
  // startWith counts for the first render only; a later change of the prop would not move the
  // quantity. It is taken out of the props above, so it does not reach ProductCard.
  const [quantity, setQuantity] = useState(startWith);
  // One flag drives two components: it activates the QuantitySetter and shows the card's overlay.
  // The setter turns it on, and a press on the overlay turns it off.
  const [isOpen, setIsOpen] = useState(false);
  // The caller's props are spread last, so a card can replace any of the defaults set here, even
  // the stepper. The two quantity handlers check no limit themselves; the maximum of 5 is passed
  // on to QuantitySetter.
  return (
    <ProductCard
      onCardPress={nothing}
      showOverlay={isOpen}
      onPressOverlay={() => setIsOpen(false)}
      TopRightComponent={
        <QuantitySetter
          quantity={quantity}
          isActive={isOpen}
          setActive={() => setIsOpen(true)}
          onIncreasePress={() => setQuantity(quantity + 1)}
          onDecreasePress={() => setQuantity(quantity - 1)}
          maxAllowedQuantity={5}
          productId={card.productDetails.id}
          variant={card.variant}
        />
      }
      {...card}
    />
  );
}

/**
 * Margin and padding cancel out: the grey ground reaches 16 further out on both sides, while the
 * first card still starts where it would without them.
 */
const tray = { marginHorizontal: -16, padding: 16, backgroundColor: colors.skyLight };
const row = { flexDirection: 'row', gap: 12 } as const;

/**
 * Two cards show what happens without a usable picture: one has imageUrl undefined, the other a
 * data address that holds text and no image. For the long prices, bread's price is spread before
 * the new values, so its colour and showStandardPrice survive. The standard price is 1.2 times the
 * promotional one: 7.5 gives 9, and 129999.99 gives about 155999.99, unrounded, so the card
 * receives more than two decimals.
 */
export function ProductCardsPage() {
  return (
    <>
      <Group title="In a row">
        <ScrollView horizontal style={tray} contentContainerStyle={row}>
          <ShopCard productDetails={milk} bottomLeftPillData={inAnHour} />
          <ShopCard productDetails={bread} productCardTag={saving} bottomLeftPillData={inAnHour} startWith={2} />
          <ShopCard productDetails={apples} bottomLeftPillData={today} />
          <ShopCard productDetails={{ ...milk, imageUrl: undefined }} productCardTag={pair} showOutOfStock />
        </ScrollView>
      </Group>
      <Group title="Badges, tags, rating">
        <ScrollView horizontal style={tray} contentContainerStyle={row}>
          <ShopCard
            productDetails={{ ...bread, tag: ProductTag.VariantProduct }}
            topLeftBanners={[ProductCardBannerType.KsForYou, ProductCardBannerType.DiscoverVitality]}
            productCardTag={pair}
            bottomLeftPillData={inAnHour}
            rating={{ rating: 4.5, totalVoters: 28 }}
          />
          <ShopCard
            isSponsored
            productDetails={{ ...apples, tag: ProductTag.NoUnder18 }}
            topLeftBanners={[ProductCardBannerType.OnlineOnly, ProductCardBannerType.Pawlab]}
            rating={{ rating: 3, totalVoters: 4 }}
          />
          <ShopCard
            productDetails={{ ...milk, tag: ProductTag.showMaxQuantity, reduceImageOpacity: true }}
            maximumQuantity={5}
            topLeftBanners={[ProductCardBannerType.Curavo]}
            bottomLeftPillData={{ title: 'Not ranged' }}
          />
          <ShopCard productDetails={{ ...milk, showPrice: false, imageUrl: 'data:,broken' }} />
        </ScrollView>
      </Group>
      <Group title="Long prices">
        <ScrollView horizontal style={tray} contentContainerStyle={row}>
          {[7.5, 1299, 12999.99, 129999.99].map((price) => (
            <ShopCard
              key={price}
              productDetails={{
                ...bread,
                price: { ...bread.price, savingsAndPromotionalPrice: price, standardPrice: 1.2 * price },
              }}
            />
          ))}
        </ScrollView>
      </Group>
      <Group title="Medium and large">
        <ScrollView horizontal style={tray} contentContainerStyle={row}>
          {[ProductCardVariant.Medium, ProductCardVariant.Large].map((variant) => (
            <ShopCard
              key={variant}
              isSponsored
              variant={variant}
              productDetails={{ ...bread, tag: ProductTag.VariantProduct }}
              topLeftBanners={[ProductCardBannerType.KsForYou, ProductCardBannerType.DiscoverVitality]}
              productCardTag={saving}
              bottomLeftPillData={today}
              rating={{ rating: 4.5, totalVoters: 28 }}
            />
          ))}
        </ScrollView>
      </Group>
    </>
  );
}
