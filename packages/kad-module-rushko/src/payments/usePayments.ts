import { unbuilt } from 'kad-engine';

export function usePayments() {
  return {
    /** Loads the wallet account. */
    retrieveUserAccount: async (): Promise<void> => {
      unbuilt('payment account');
    },
  };
}
