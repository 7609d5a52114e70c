import { CouldNotLoad, type ScreenProps, useStoreState } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { selectOrderBasketRollingDifference } from '../../../customer/orders/amendment/selectors';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { useDelivery } from '../../../store';
import { getMonetaryValue } from '../../../text/money';
import { DeliveryMaxItemThreshold } from '../../basket/pop-ups/DeliveryMaxItemThreshold';
import { MinimumOrderValue } from '../../basket/pop-ups/MinimumOrderValue';
import { SearchHeader } from '../../search/header/SearchHeader';
import { SearchHeaderTheme, SearchInputTheme } from '../../search/header/themes';
import { ProductsPage } from '../ProductsPage';
import { EditProductsCartSection } from './EditProductsCartSection';
import { useEditProducts } from './useEditProducts';

const { colors } = theme;

export function EditProducts({ route: { params } }: ScreenProps<'kad-module-rushko-EditProducts'>) {
  const { orderGroupId = '' } = params.order;
  const edit = useEditProducts(params.order, params.previousPageName === 'SplashScreen');
  const { carts, records, obstacle, closeObstacle } = edit;
  const difference = useDelivery(selectOrderBasketRollingDifference);
  const enableSlotDisplayV2 = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSlotDisplayV2));

  const header = (
    <>
      <CustomText value="EDIT PRODUCTS" accessibilityRole="header" headingLevel={1} style={styles.heading} />
      {carts.length > 0 && (
        <SearchHeader
          placeholder="Search products and brands"
          headerTheme={SearchHeaderTheme.Light}
          searchInputTheme={SearchInputTheme.Light}
          searchInputMarginTop={0}
          amendOrderGroupId={orderGroupId}
          showSoftInputOnFocus={false}
          showNimbiButton={false}
          navigateToSearchWhenSelected
          hideBackArrow
        />
      )}
    </>
  );
  const footer = (
    <>
      {difference !== 0 && <Difference cents={difference} />}
      <Button
        variant="primary"
        title="Update Order"
        testID="edit-products-confirm-changes-btn"
        disabled={!edit.canUpdate}
        onPress={() => edit.handleUpdateOrder()}
      />
      <Button
        variant="primary"
        negative
        title={difference ? 'Discard Changes' : 'Cancel'}
        testID="edit-products-cancel-changes-btn"
        onPress={edit.handleActionClose}
      />
    </>
  );

  return (
    <ProductsPage header={header} footer={footer}>
      {edit.hasFailed ? (
        <CouldNotLoad onRetry={edit.retry} />
      ) : (
        carts.map((cart) => (
          <EditProductsCartSection key={cart.id} {...{ cart, records, orderGroupId, enableSlotDisplayV2 }} />
        ))
      )}
      {obstacle && 'shortfall' in obstacle && <MinimumOrderValue {...obstacle.shortfall} onClose={closeObstacle} />}
      {obstacle && 'overfullCart' in obstacle && (
        <DeliveryMaxItemThreshold
          cart={obstacle.overfullCart}
          enableSlotDisplayV2={enableSlotDisplayV2}
          onClose={closeObstacle}
        />
      )}
    </ProductsPage>
  );
}

function Difference({ cents }: { cents: number }) {
  return (
    <View testID="edit-products-financials" accessibilityLiveRegion="polite" style={styles.difference}>
      <CustomText value={cents > 0 ? 'Additional Amount Due' : 'Wallet Refund Due'} style={styles.amount} />
      <CustomText value={getMonetaryValue(Math.abs(cents))} style={styles.amount} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    margin: theme.margin,
    marginBottom: 8,
    fontSize: 24,
    fontFamily: Fonts.OpenSansExtraBold800,
    color: colors.charcoalbase,
  },
  difference: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, paddingBottom: 4 },
  amount: { fontSize: 16, fontFamily: Fonts.OpenSansBold700, color: colors.greyLight },
});
