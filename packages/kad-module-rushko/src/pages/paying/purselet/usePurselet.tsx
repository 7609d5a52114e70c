import { ask, isRequestCanceled, showToast, ToastyType, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { reportFailedWrite, reportFailure } from '../../../api/reportFailure';
import { fetchPurseletBalance, redeemPurselet } from '../../../customer/payments/api';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled, selectUserUuid } from '../../../session/selectors';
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
  const outcome = await redeemPurselet(selectUserUuid(deliveryState()));
  if (outcome === 'signed out') return false;
  if (outcome.state === 'done') return true;
  reportFailedWrite(outcome, 'Failed to redeem the Purselet balance');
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
