import { useNavigation } from '@react-navigation/native';
import { type AppNavigation, CouldNotLoad } from 'kad-engine';
import { type ReactNode, useEffect } from 'react';
import { useCurrentPlan } from './useCurrentPlan';
import { useKsPlusSubscriptionStatus } from './useSubscriptionStatus';

/** Around a page about the customer's plan. A link may open it without one, and leads to the loyalty home then. */
export function ForMembers({ children }: { children: ReactNode }) {
  const navigation = useNavigation<AppNavigation>();
  const { failure, reload } = useCurrentPlan();
  const { subscription, isKsPlusSubscriber, canReactivate } = useKsPlusSubscriptionStatus();
  const hasPlan = isKsPlusSubscriber || canReactivate;
  const isWithoutPlan = subscription !== undefined && !hasPlan;

  useEffect(() => {
    if (isWithoutPlan) navigation.replace('module-kudo-savings-Home');
  }, [isWithoutPlan, navigation]);

  if (hasPlan) return children;
  return failure ? <CouldNotLoad onRetry={reload} /> : null;
}
