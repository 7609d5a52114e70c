import { useIsFocused } from '@react-navigation/native';
import { safeNavigate, safePush } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { calculateCreditRequestItemsTotal } from '../../../customer/orders/rules/itemPrices';
import { useDelivery } from '../../../store';
import { LightPage } from '../ui/LightPage';
import { CreditRequestReviewItem } from './CreditRequestReviewItem';
import { CreditRequestTotalHeader } from './CreditRequestTotalHeader';
import { useClaimItems } from './claimItems';
import { useClaim } from './useClaim';

const SUMMARY = 'kad-module-rushko-RequestClaimSummary';

const chooseProducts = () => safeNavigate('kad-module-rushko-RequestClaimChooseProducts');

export function RequestClaimProductReview() {
  const claim = useClaim();
  const items = useClaimItems();
  const isFromSummary = useDelivery(({ creditRequest }) => creditRequest.isFromRequestSummary);

  const needsProducts = useIsFocused() && !!claim && !items.length;
  useEffect(() => {
    if (needsProducts) chooseProducts();
  }, [needsProducts]);

  if (!items.length) return null;
  return (
    <LightPage
      heading="Product Review"
      footer={
        <>
          <Button
            variant="primary"
            title={isFromSummary ? 'Done' : 'Continue'}
            onPress={() => (isFromSummary ? safeNavigate(SUMMARY) : safePush(SUMMARY))}
          />
          <Button variant="secondary" negative title="Add More Products" onPress={chooseProducts} />
        </>
      }
    >
      <View style={styles.body}>
        <CreditRequestTotalHeader
          title="To help us process your request, confirm your product quantity and reason."
          total={calculateCreditRequestItemsTotal(items, 'delivered')}
        />
        {items.map((item) => (
          <CreditRequestReviewItem key={item.orderItem.id} item={item} />
        ))}
      </View>
    </LightPage>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 16, paddingVertical: 8 },
});
