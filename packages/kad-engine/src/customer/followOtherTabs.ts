import { reloadTab, watchOtherTabs } from 'kad-platform/other-tabs';
import { storeRefreshedTokens } from '../calls/tokens/customerTokens';
import { getStore } from '../store/holder';
import { keyOf } from '../store/persistence';

/** The tabs of a browser share one sign-in: none goes on with a customer who has left, or with tokens that are used up. */
export function followOtherTabs() {
  watchOtherTabs((key, text) => {
    const stored = text && JSON.parse(text);
    const { isAuthenticated, uid } = getStore()?.getState().auth ?? {};
    if (key === keyOf({ path: ['auth'] }) && (stored?.isAuthenticated !== isAuthenticated || stored?.uid !== uid)) {
      reloadTab();
    }
    if (key === keyOf({ path: ['tokens'] }) && stored?.accessToken) storeRefreshedTokens(stored);
  });
}
