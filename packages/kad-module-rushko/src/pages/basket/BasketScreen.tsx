import { useIsFocused } from '@react-navigation/native';
import { CouldNotLoad, MessagePage, type ScreenProps, useStoreState } from 'kad-engine';
import { Skeleton, SkeletonBlock, theme } from 'kad-ui-library';
import { appleLine, basketLine, bottleLine, cupcakeLine } from 'kad-ui-library/artwork';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BasketPresentation } from '../../customer/cart/constants';
import { getNumberOfDeliveries } from '../../customer/cart/rules/carts';
import { useBasketProducts } from '../../customer/cart/useBasketProducts';
import { FeatureFlagKey } from '../../session/flags';
import { selectUserFeatureFlag } from '../../session/selectors';
import { viewCart } from '../../shop/catalogue/marketing';
import { useDelivery } from '../../store';
import { ScreenContainer } from '../../ui/ScreenContainer';
import { BasketDeliverySection } from './BasketDeliverySection';
import { BasketSummaryTotals } from './BasketSummaryTotals';
import { readBasket } from './basket';
import { CheckoutButton } from './CheckoutButton';
import { filledCartsOf, isSingle, shouldDisableCheckoutButton } from './gate/selection';
import { useCheckoutGate } from './gate/useCheckoutGate';
import { HaveYouForgottenSection } from './HaveYouForgottenSection';
import { BasketPopup, type OpenPopup } from './pop-ups/BasketPopup';
import { CartMovementPopup } from './pop-ups/CartMovementPopup';
import { useBasketRefresh, useRecommendations } from './useBasketRefresh';
import { useCombining } from './useCombining';

const { colors } = theme;

export function BasketScreen({ route }: ScreenProps<'kad-module-rushko-Basket'>) {
  const isFocused = useIsFocused();
  const cart = useDelivery((delivery) => delivery.cart);
  const catalogue = useDelivery((delivery) => delivery.catalogue);
  const showsSlotsV2 = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSlotDisplayV2));
  const hasBrandCards = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableV4Cart));
  const presentation = hasBrandCards ? BasketPresentation.BasketSummaryIsland : BasketPresentation.Default;
  const basket = readBasket({ cart, catalogue }, showsSlotsV2);
  // What is added meanwhile shows with the rest.
  const numberOfDeliveries = cart.haveCartsLoaded ? getNumberOfDeliveries(basket) : 0;

  const { hasTried, retry: retryCarts } = useBasketRefresh(isFocused);
  const { records, products, isLoading, hasFailed, reload } = useBasketProducts(cart.cartLineItems, isFocused);
  const recommendations = useRecommendations(isFocused);
  const [popup, setPopup] = useState<OpenPopup>();
  const gate = useCheckoutGate({ records, products }, setPopup);
  const { canMerge, combine } = useCombining(basket, isFocused && hasTried);

  // A pop-up speaks of the basket as it was, so it doesn't wait for the customer's return.
  if (popup && !isFocused) setPopup(undefined);

  useEffect(() => {
    if (isFocused) viewCart(cart.cartLineItems, products);
  }, [isFocused, cart.cartLineItems, products]);

  // The carts tell the prices, and the catalogue what is no longer sold.
  const isChecked = hasTried && !isLoading;
  const areCartsMissing = hasTried && !cart.haveCartsLoaded;
  const retry = (areCartsMissing && retryCarts) || (hasFailed && reload);

  const renderContent = () => {
    if (retry) return <Failure onRetry={retry} />;
    if (!numberOfDeliveries) return cart.haveCartsLoaded ? <EmptyBasket /> : <WaitingBasket />;
    return (
      <>
        {filledCartsOf(basket).map((each) => (
          <BasketDeliverySection
            key={each.serviceOptionId}
            basket={basket}
            cart={each}
            records={records}
            presentation={presentation}
            showPriceChange={route.params?.showPriceChange ?? true}
            canCheckOut={isChecked}
            onClearCart={() => setPopup({ name: 'removal', cart: each })}
            onCheckout={() => gate.checkOut(each.serviceOptionId)}
            handleInfoIconPress={() => setPopup({ name: 'categorySpend' })}
          />
        ))}
        {recommendations.length > 0 && <HaveYouForgottenSection productRecommendations={recommendations} />}
      </>
    );
  };

  return (
    <ScreenContainer screenShowsAppBottomNav backgroundColour={colors.white}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <BasketSummaryTotals variant={presentation} handleInfoIconPress={() => setPopup({ name: 'savings' })} />
        {renderContent()}
      </ScrollView>
      {!retry && (
        <CheckoutButton
          numberOfCarts={numberOfDeliveries}
          isSingle={isSingle(basket)}
          isChecked={isChecked}
          disabled={shouldDisableCheckoutButton(basket)}
          onPress={() => gate.checkOut()}
          canMerge={canMerge}
          handleMergeCarts={() => setPopup({ name: 'combine' })}
        />
      )}
      {isFocused && <CartMovementPopup />}
      {popup && (
        <BasketPopup
          popup={popup}
          basket={basket}
          gate={gate}
          onCombine={combine}
          onClose={() => setPopup(undefined)}
        />
      )}
    </ScreenContainer>
  );
}

const EmptyBasket = () => (
  <MessagePage drawing={basketLine} accents={[appleLine, bottleLine, cupcakeLine]} title="Nothing here yet." />
);

const WaitingBasket = () => (
  <Skeleton style={styles.waiting}>
    <SkeletonBlock height={32} />
    <SkeletonBlock height={72} />
    <SkeletonBlock height={40} />
  </Skeleton>
);

function Failure({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.failure}>
      <CouldNotLoad onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.skyLight },
  content: { flexGrow: 1, paddingBottom: theme.margin / 2 },
  waiting: {
    gap: theme.margin,
    margin: theme.margin / 2,
    padding: theme.margin,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  failure: {
    flexGrow: 1,
    margin: theme.margin / 2,
    marginBottom: 0,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
});
