/*
 * Gives the state of the in-store discount and a way to switch it. Both flags come from the user
 * profile in the store, while `useEntitlements` supplies the load, its failure and its reload. A
 * switch runs under the loader; success hands the new value to `keepEntitlements`, reloads and
 * opens a dialog.
 */
import type { LoyaltyEntitlement } from 'kad-contracts/gateway';
import {
  ask,
  keepEntitlements,
  loadEntitlements,
  useStoreState,
  useWrite,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { INSTORE_DISCOUNT_NAME } from '../../constants';
import { switchInstoreDiscount } from '../../plan/api';
import { askAboutPlan } from '../../plan/planDialog';
import { currentSession } from '../../profile';
import { DISCOUNT_COPY } from '../copy';
import { useEntitlements } from './useEntitlements';

export function useInstoreDiscount() {
  const isRedeemed = useStoreState(({ auth }) => Boolean(auth.userProfile.kudoSavingsPlus?.savings?.discountRedeemed));
  // Three-valued: undefined without a list, false when the list lacks an enabled discount, true
  // otherwise.
  const isEnabled = useStoreState(({ auth }) => auth.userProfile.entitlements?.some(isEnabledDiscount));
  // A redeemed discount counts as not enabled whatever the entitlements say, so they are not
  // loaded for it.
  const { failure, reload } = useEntitlements(!isRedeemed);

  const { send: toggle } = useWrite((enable: boolean) => withLoader(() => switchDiscount(enable)), {
    done(_result, enable) {
      keepEntitlements([{ entitlementName: INSTORE_DISCOUNT_NAME, enable }]);
      reload();
      askAboutPlan({ ...DISCOUNT_COPY[enable ? 'enabled' : 'disabled'], primary: ['Got it'] });
    },
    failed: (failure, retry) =>
      ask({
        title: 'Something went wrong',
        message: writeFailureText(failure, 'There was an error updating your entitlements.'),
        primary: ['Retry', retry],
        secondary: ['Cancel'],
      }),
  });

  /** `isEnabled` is undefined until it is known. */
  return { isRedeemed, isEnabled: isRedeemed ? false : isEnabled, toggle, failure, reload };
}

const isEnabledDiscount = ({ entitlementName, enable }: LoyaltyEntitlement) =>
  entitlementName === INSTORE_DISCOUNT_NAME && enable;

/**
 * The refusal is still returned after the load, so the caller learns of it.
 */
async function switchDiscount(enable: boolean) {
  const outcome = await switchInstoreDiscount({ uid: currentSession().customerId, enable });
  // The switch goes back to what the services hold, which another phone may have changed.
  if (outcome !== 'signed out' && outcome.state === 'refused') await loadEntitlements();
  return outcome;
}
