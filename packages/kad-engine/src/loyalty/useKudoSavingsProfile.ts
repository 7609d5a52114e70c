// No screen uses this yet.

import type { PaidTier } from 'kad-contracts/plan';
import { useState } from 'react';
import { failureText } from '../calls/results';
import type { ApiFailure } from '../calls/types';
import { arePromoCodesEnabled } from './arePromoCodesEnabled';
import { KudoSavingsPlusAPI } from './loyaltyApi';

/** Loads the paid membership when asked, for a view of its own; nothing goes to the store. */
export function useKudoSavingsProfile() {
  const [data, setData] = useState<PaidTier | null>(null);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<ApiFailure | null>(null);

  async function fetch(moduleId: string, accessToken: string): Promise<void> {
    setLoading(true);
    setError(null);
    setData(null);
    const answer = await KudoSavingsPlusAPI.getUserProfile(moduleId, accessToken, arePromoCodesEnabled());
    if (answer.ok) setData(answer.result.response?.kudoSavingsPlus ?? null);
    else setError(answer.error ?? { message: failureText(answer) });
    setLoading(false);
  }

  return { data, loading, error, fetch };
}
