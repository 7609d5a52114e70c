import { getStore, LifeTimeSavingsAPI } from 'kad-engine';
import { useState } from 'react';
import { currentSession, getUserProfileState } from '../profile';
import { useLoadUnderLoader } from '../ui/useLoadUnderLoader';

/** When the screen opens, loads the savings that did not come at the app's start. */
export function useLifetimeSavings() {
  const [wasMissing] = useState(() => !getUserProfileState()?.lifeTimeSavings);
  return useLoadUnderLoader('lifetime savings', loadSavings, wasMissing);
}

async function loadSavings() {
  const response = await LifeTimeSavingsAPI.getLifeTimeSavingsBalance(currentSession().accessToken);
  if (response.result?.response) getStore()?.getActions().auth.setLifeTimeSavings(response.result.response);
  return response;
}
