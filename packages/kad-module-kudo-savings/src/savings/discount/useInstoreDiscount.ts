import { ask, isRequestCanceled, useSendOnce, useStoreActions, useStoreState, withLoader } from 'kad-engine';
import { INSTORE_DISCOUNT_NAME } from '../../constants';
import { EntitlementApi } from '../../plan/api';
import { askAboutPlan } from '../../plan/planDialog';
import { currentSession } from '../../profile';
import { DISCOUNT_COPY } from '../copy';

export function useInstoreDiscount() {
  const isRedeemed = useStoreState(({ auth }) => Boolean(auth.userProfile.kudoSavingsPlus?.savings?.discountRedeemed));
  const entitlement = useStoreState(({ auth }) =>
    auth.userProfile.entitlements?.find(({ entitlementName }) => entitlementName === INSTORE_DISCOUNT_NAME),
  );
  const setEntitlements = useStoreActions(({ auth }) => auth.setKudoSavingsEntitlements);

  const { send: toggle } = useSendOnce(async ({ retry }, enable: boolean) => {
    const { ok, error } = await withLoader(() =>
      EntitlementApi.activeUserEntitlement(currentSession().customerId, INSTORE_DISCOUNT_NAME, enable),
    );
    if (isRequestCanceled(error)) return;
    if (ok || String(error?.response?.data?.exception).startsWith('Entitlement not ')) {
      setEntitlements([{ entitlementName: INSTORE_DISCOUNT_NAME, enable }]);
    }
    if (ok) {
      askAboutPlan({ ...DISCOUNT_COPY[enable ? 'enabled' : 'disabled'], primary: ['Got it'] });
    } else {
      ask({
        title: 'Something went wrong',
        message: 'There was an error updating your entitlements.',
        primary: ['Retry', retry],
        secondary: ['Cancel'],
      });
    }
  });

  return { isRedeemed, isEnabled: !isRedeemed && Boolean(entitlement?.enable), toggle };
}
