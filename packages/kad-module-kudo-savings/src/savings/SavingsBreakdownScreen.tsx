import { type ScreenProps, useStoreState } from 'kad-engine';
import { ScreenWrapper } from 'kad-ui-library';
import { ScrollView } from 'react-native';
import { FeatureFlags } from '../constants';
import { ForMembers } from '../plan/ForMembers';
import { useCustomerFlag } from '../profile';
import { normalizeSavingsBreakdownPeriod, THIS_MONTH_INDEX } from './breakdown';
import { SavingsBreakdown } from './SavingsBreakdown';

export function SavingsBreakdownScreen({ route }: ScreenProps<'module-kudo-savings-SavingsBreakdown'>) {
  const savings = useStoreState(({ auth }) => auth.userProfile.kudoSavingsPlus?.savings);
  const hasLifetime = useCustomerFlag(FeatureFlags.KSPlusLifetimeSavingsFeature);
  const firstIndex = hasLifetime ? normalizeSavingsBreakdownPeriod(route.params?.activePeriod) : THIS_MONTH_INDEX;
  return (
    <ScreenWrapper>
      <ForMembers>
        <ScrollView showsVerticalScrollIndicator={false} testID="savings-breakdown-scroll-view">
          <SavingsBreakdown
            key={firstIndex}
            savings={savings}
            initialActiveIndex={firstIndex}
            isKSPlusLifetimeSavingsFeatureEnabled={hasLifetime}
          />
        </ScrollView>
      </ForMembers>
    </ScreenWrapper>
  );
}
