import { getStore } from 'kad-engine';
import { MODULE_ID } from '../constants';

// For code outside views. Everything is read at the time of the call; nothing before the app has drawn.

/** The package's slices. */
export const rushkoState = () => getStore()?.getState()[MODULE_ID]?.data;
export const rushkoActions = () => getStore()?.getActions()[MODULE_ID]?.data;

export const getAppStoreState = () => rushkoState()?.appStoreState.data;

export const getAuthTokensState = () => getStore()?.getState().tokens;

/** The identity profile; the customer's delivery record is `user` of the package's own slice. */
export const getUserProfileState = () => getStore()?.getState().auth.userProfile;

export const getIsAuthenticated = () => getStore()?.getState().auth.isAuthenticated ?? false;
