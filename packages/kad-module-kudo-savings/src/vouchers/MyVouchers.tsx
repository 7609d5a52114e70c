import { CouldNotLoad, generateTestId, joinLoads, type ScreenProps } from 'kad-engine';
import { ScreenWrapper } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FeatureFlags, VoucherBrand } from '../constants';
import { ReactivateKsPlusModal } from '../plan/manage/ReactivateKsPlusModal';
import { KsPlusUpgradeBanner } from '../plan/offer/KsPlusUpgradeBanner';
import { useCurrentPlan } from '../plan/useCurrentPlan';
import { useKsPlusUpgradeFlow } from '../plan/useKsPlusUpgradeFlow';
import { useCustomerFlag } from '../profile';
import { ScreenBodyTitle } from '../ui/ScreenBodyTitle';
import { useRetryQuestion } from '../ui/useRetryQuestion';
import { MY_VOUCHERS_COPY } from './copy';
import { KsVoucherCard } from './KsVoucherCard';
import { useVouchers } from './useVouchers';
import { filterVisibleVouchers, getDefaultOpenBrand, sortRedeemedLast } from './voucher';

export function MyVouchers({ route: { params } }: ScreenProps<'module-kudo-savings-MyVouchers'>) {
  const upgrade = useKsPlusUpgradeFlow();
  const isEnableZephor = useCustomerFlag(FeatureFlags.EnableZephor);
  const { vouchers, ...voucherLoad } = useVouchers();
  // The plan decides which vouchers are the customer's.
  const page = joinLoads(useCurrentPlan(), voucherLoad);
  useRetryQuestion(page);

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
        {page.failure && <CouldNotLoad message="We couldn’t load your vouchers." onRetry={page.reload} />}
        <View style={styles.cards}>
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

const styles = StyleSheet.create({ cards: { gap: 10, padding: 16, paddingBottom: 24 } });
