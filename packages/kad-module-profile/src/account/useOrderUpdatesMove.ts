import { afterFirstPage, captureException, useStoreState } from 'kad-engine';
import { useEffect } from 'react';
import { profileState } from '../store';

/** At a launch, moves the order updates that could not follow to the customer's new number when it changed. */
export function useOrderUpdatesMove() {
  const isCustomerKnown = useStoreState(({ auth }) => auth.isAuthenticated && !!auth.userProfile.userId);

  useEffect(() => {
    if (!isCustomerKnown || !profileState().orderUpdates.formerNumbers.length) return;
    afterFirstPage(move);
  }, [isCustomerKnown]);
}

const move = () =>
  import('./moveOrderUpdates').then(({ tryToMoveOrderUpdates }) => tryToMoveOrderUpdates(), captureException);
