import { generateTestId } from 'kad-engine';
import { Button, ScreenWrapper } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FeatureFlags } from '../constants';
import { ForMembers } from '../plan/ForMembers';
import { useKsPlusSubscriptionStatus } from '../plan/useSubscriptionStatus';
import { useCustomerFlag } from '../profile';
import { PageHeading } from '../ui/PageHeading';
import { AddPromoCodeModal } from './AddPromoCodeModal';
import { PROMO_CODE_COPY } from './copy';
import { mergeAppliedCoupons } from './coupons';
import { PromoCodeAppliedModal } from './modals';
import { PromoCodesContent } from './PromoCodesContent';
import { useApplyPromoCode } from './useApplyPromoCode';

export function PromoCodes() {
  const hasPromoCodes = useCustomerFlag(FeatureFlags.EnablePromoCodes);
  const { subscription, canUsePromoCodes, hasAppliedPromoCode, isNonRenewing, isCancelled } =
    useKsPlusSubscriptionStatus();
  const [shown, setShown] = useState<'sheet' | 'confirmation'>();
  const { applyPromoCode, promoCodeData, successContent, error, reset } = useApplyPromoCode({
    onApplied: () => setShown('confirmation'),
  });
  const mayAdd = hasPromoCodes && canUsePromoCodes;
  const close = () => setShown(undefined);

  return (
    <ScreenWrapper>
      <PageHeading value={PROMO_CODE_COPY.screenTitle} testID={generateTestId('promo-codes-title')} />
      <ForMembers>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <PromoCodesContent
            appliedCoupons={mergeAppliedCoupons(subscription?.couponItems, promoCodeData)}
            isPromoApplied={Boolean(promoCodeData) || (hasPromoCodes && hasAppliedPromoCode)}
            isPromoCancelled={hasPromoCodes && (isNonRenewing || isCancelled)}
            nextPaymentAmount={subscription?.subscriptionItems?.[0]?.amount}
            nextPaymentDate={subscription?.nextBillingAt}
          />
        </ScrollView>
      </ForMembers>
      {mayAdd && (
        <View style={styles.bar}>
          <Button
            variant="primary"
            title={PROMO_CODE_COPY.addPromoCodeCta}
            onPress={() => setShown('sheet')}
            testID={generateTestId('add-promo-code-btn')}
          />
        </View>
      )}
      <AddPromoCodeModal
        visible={mayAdd && shown === 'sheet'}
        onClose={close}
        onApplyCode={applyPromoCode}
        externalError={error}
        onExternalErrorClose={reset}
      />
      <PromoCodeAppliedModal visible={shown === 'confirmation'} content={successContent} onClose={close} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  bar: { padding: 16 },
});
