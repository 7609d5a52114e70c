/*
 * Rerenders the calling component when the store's authenticated flag changes.
 */
import { useStoreState } from '../store/hooks';

export const useIsAuthenticated = () => useStoreState((state) => state.auth.isAuthenticated);
