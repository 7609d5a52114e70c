import type { IStoreState } from 'kad-engine';
import { FeatureFlagKey } from '../constants';

export const selectHasPharmacyFlag = ({ auth }: IStoreState) =>
  !!auth.userProfile.featureFlags?.[FeatureFlagKey.Curavo];

export const selectIsPharmacyEnabled = (state: IStoreState) =>
  state.auth.isAuthenticated && selectHasPharmacyFlag(state) && !!state.auth.userProfile.storeContexts?.length;
