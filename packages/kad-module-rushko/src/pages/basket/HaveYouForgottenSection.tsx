import { CustomText, Fonts, List, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { AddToBasketJourney, AddToBasketType, UNKNOWN_COMPONENT_TYPE } from '../../analytics/constants';
import { changeQuantity } from '../../customer/cart/changeQuantity';
import { selectLineItem } from '../../customer/cart/selectors';
import { openPDP } from '../../shop/catalogue/openPDP';
import { checkProductAvailability, getProductDisplayName, type Product } from '../../shop/catalogue/product';
import { deliveryState, useDelivery } from '../../store';
import { RadioButton } from '../../ui/controls/RadioButton';
import { CardBody } from '../product-cards/card/CardBody';
import { QuantitySetter } from '../product-cards/card/QuantitySetter';
import { ItemSeparator } from '../product-cards/rails/CardRow';

export function HaveYouForgottenSection({ productRecommendations }: { productRecommendations: Product[] }) {
  const firstName = useDelivery(({ user }) => user.user?.firstName);
  const products = productRecommendations
    .map((product, position) => ({ ...product, position }))
    .filter((product) => getProductDisplayName(product));
  return (
    <View>
      <CustomText
        value={`${firstName ? `${firstName}, you` : 'You'} might have left these out!`}
        accessibilityRole="header"
        style={styles.heading}
      />
      <List
        horizontal
        data={products}
        keyExtractor={({ id }, index) => `${index}-${id}`}
        renderItem={({ item }) => <Recommendation product={item} />}
        ItemSeparatorComponent={ItemSeparator}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

/** A tap anywhere on the card adds one; from then on its line in the basket sets the quantity. */
function Recommendation({ product }: { product: Product }) {
  const isInBasket = useDelivery((delivery) => !!selectLineItem(delivery, product.id));
  const isAvailable = checkProductAvailability(product);

  const quickAdd = () => {
    if (selectLineItem(deliveryState(), product.id)) return;
    if (product.variableWeightOptions?.length) {
      openPDP({
        product,
        componentTypeId: UNKNOWN_COMPONENT_TYPE,
        componentDisplayName: 'Have You Forgotten',
        previousJourney: AddToBasketJourney.HYF,
      });
    } else {
      changeQuantity(product, 1, {
        addToBasketType: AddToBasketType.QuickAdd,
        addToBasketJourney: AddToBasketJourney.HYF,
        isBasket: true,
      });
    }
  };

  const action = isInBasket ? (
    <View style={styles.tick}>
      <RadioButton isChecked size={24} testID="recommendation-in-basket" />
    </View>
  ) : (
    <QuantitySetter
      quantity={0}
      productId={product.id}
      productName={getProductDisplayName(product)}
      onQuickAddPress={quickAdd}
    />
  );
  return (
    <CardBody
      product={product}
      backgroundColor={theme.colors.white}
      action={isAvailable && action}
      onPress={quickAdd}
    />
  );
}

const styles = StyleSheet.create({
  heading: {
    margin: theme.margin,
    marginTop: 24,
    fontSize: 16,
    fontFamily: Fonts.OpenSansExtraBold800,
    color: theme.colors.charcoalbase,
  },
  row: { paddingHorizontal: theme.margin / 2, paddingBottom: theme.margin / 2 },
  tick: { width: '100%', alignItems: 'flex-end', padding: 4 },
});
