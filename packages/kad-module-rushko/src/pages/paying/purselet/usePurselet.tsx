import {
  ask,
  isRequestCanceled,
  mayHaveBeenCarriedOut,
  showToast,
  ToastyType,
  useSendOnce,
  withLoader,
} from 'kad-engine';
import { useState } from 'react';
import { reportFailure } from '../../../api/reportFailure';
import { fetchPurseletBalance, redeemPurselet } from '../../../customer/payments/api';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled, selectUserIdentifier, selectUserUuid } from '../../../session/selectors';
import { deliveryState } from '../../../store';
import { PurseletIcon } from './icons';
import { PurseletConfirmation } from './PurseletConfirmation';

/** Turns the customer's Purselet into wallet credit. The loader stays up until `onSuccess` has ended. */
export function usePurselet(onSuccess: () => unknown) {
  /** In rands; empty before the first load and once it is spent. */
  const [purseletBalance, setPurseletBalance] = useState<number | ''>('');

  const { send: redeem } = useSendOnce(() =>
    withLoader(async () => {
      if (!(await redeemBalance())) return;
      setPurseletBalance('');
      showToast({ type: ToastyType.None, message: 'Purselet applied!', customIcon: <PurseletIcon /> });
      await onSuccess();
    }),
  );

  return {
    purseletBalance,
    getPurseletBalance: () => loadBalance(setPurseletBalance),
    payWithPurselet: () =>
      ask({ bodyContent: <PurseletConfirmation />, primary: ['Yes', redeem], secondary: ['Not Now'] }),
  };
}

async function loadBalance(onBalance: (rands: number | '') => void) {
  const uuid = selectUserUuid(deliveryState());
  if (!uuid || !isUserFeatureFlagEnabled(FeatureFlagKey.EnableZephor)) return;
  const response = await fetchPurseletBalance(uuid);
  reportFailure(response, 'Failed to load the Purselet balance');
  if (response.ok) onBalance(response.result.response?.swipeBalance ?? '');
  else if (!isRequestCanceled(response.error)) tellTrouble(() => loadBalance(onBalance));
}

/** True when the balance has become credit. */
async function redeemBalance(): Promise<boolean> {
  const response = await redeemPurselet(selectUserIdentifier(deliveryState()));
  if (response.ok) return !!response.result.success;
  if (isRequestCanceled(response.error)) return false;
  reportFailure(response, 'Failed to redeem the Purselet balance');

  // If only the answer was lost, the credit is there and the checkout must show its new total.
  if (mayHaveBeenCarriedOut(response)) {
    const { result } = await fetchPurseletBalance(selectUserUuid(deliveryState()));
    if (Number(result?.response?.swipeBalance) === 0) return true;
  }
  tellTrouble();
  return false;
}

function tellTrouble(retry?: () => void) {
  ask({
    title: 'Something went wrong',
    message: 'We’re having trouble completing your request right now. Please try again.',
    primary: ['Retry', retry],
    secondary: ['Cancel'],
  });
}
