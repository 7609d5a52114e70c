import { getStore } from 'kad-engine';

export const getAuthTokensState = () => getStore()?.getState().tokens;

/** The identity profile; the customer's delivery record is `user` of the package's own slice. */
export const getUserProfileState = () => getStore()?.getState().auth.userProfile;

export const getIsAuthenticated = () => getStore()?.getState().auth.isAuthenticated ?? false;
