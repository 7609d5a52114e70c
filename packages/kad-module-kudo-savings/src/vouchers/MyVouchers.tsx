import { generateTestId, type ScreenProps } from 'kad-engine';
import { Button, CustomText, ScreenWrapper, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FeatureFlags, VoucherBrand } from '../constants';
import { ReactivateKsPlusModal } from '../plan/manage/ReactivateKsPlusModal';
import { KsPlusUpgradeBanner } from '../plan/offer/KsPlusUpgradeBanner';
import { useCurrentPlan } from '../plan/useCurrentPlan';
import { useKsPlusUpgradeFlow } from '../plan/useKsPlusUpgradeFlow';
import { useFeatureFlag } from '../profile';
import { ScreenBodyTitle } from '../ui/ScreenBodyTitle';
import { MY_VOUCHERS_COPY } from './copy';
import { KsVoucherCard } from './KsVoucherCard';
import { useVouchers } from './useVouchers';
import { filterVisibleVouchers, getDefaultOpenBrand, sortRedeemedLast } from './voucher';

export function MyVouchers({ route: { params } }: ScreenProps<'module-kudo-savings-MyVouchers'>) {
  useCurrentPlan();
  const upgrade = useKsPlusUpgradeFlow();
  const isEnableZephor = useFeatureFlag(FeatureFlags.EnableZephor);
  const { vouchers, hasFailed, getVouchers } = useVouchers();

  const visible = filterVisibleVouchers(vouchers, { isEnableZephor, isKsPlusSubscriber: upgrade.isKsPlusSubscriber });
  const shown = sortRedeemedLast(visible).map((voucher) =>
    voucher.brand === VoucherBrand.Purselet ? { ...voucher, balance: voucher.balance ?? params?.balance } : voucher,
  );

  const [choice, setChoice] = useState<VoucherBrand | 'none'>();
  const open = choice ?? getDefaultOpenBrand(shown, params?.brand);

  return (
    <ScreenWrapper>
      <ScrollView showsVerticalScrollIndicator={false} testID={generateTestId('my-vouchers-scroll-view')}>
        <ScreenBodyTitle title={MY_VOUCHERS_COPY.screenTitle} testID="my-vouchers-title" />
        <View style={styles.cards}>
          {hasFailed && <VouchersMissing onRetry={getVouchers} />}
          {shown.map((voucher) => (
            <KsVoucherCard
              key={voucher.id}
              voucher={voucher}
              isExpanded={voucher.id === open}
              onToggle={(id) => setChoice(id === open ? 'none' : id)}
            />
          ))}
          {upgrade.showUpgradeBanner && (
            <KsPlusUpgradeBanner variant={upgrade.bannerVariant} onPress={() => upgrade.startUpgrade(true)} />
          )}
        </View>
      </ScrollView>
      <ReactivateKsPlusModal
        visible={upgrade.isReactivateModalVisible}
        onClose={upgrade.closeReactivateModal}
        onReactivate={upgrade.confirmReactivate}
      />
    </ScreenWrapper>
  );
}

/** Stays when the failure's dialog is closed: an empty page would say that the customer has no vouchers. */
function VouchersMissing({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.missing}>
      <CustomText value="We couldn’t load your vouchers." fontSize={16} fontColor={theme.colors.greyLight} />
      <Button variant="primary" title="Try Again" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10, padding: 16, paddingBottom: 24 },
  missing: { alignItems: 'center', gap: 16, paddingVertical: 24 },
});
