import { marketing } from 'kad-platform/analytics';
import { MarketingCallback } from 'kad-platform/analytics/types';
import { getAppStatus, subscribeToAppStatus } from 'kad-platform/app-state';
import { addBreadcrumb, captureException, getErrorMessage } from 'kad-platform/crash-reporting';
import { push } from 'kad-platform/push';
import { settings } from 'kad-platform/settings';
import { useEffect, useState } from 'react';
import { whenSigningOut } from '../customer/signOut';
import { useIsAuthenticated } from '../customer/useIsAuthenticated';
import { useCurrentRouteName } from '../navigation/currentRoute';
import { getStore } from '../store/holder';
import { useStoreActions, useStoreState } from '../store/hooks';
import { PushNotificationHandler } from './PushNotificationHandler';
import { type INotificationMessage, toMarketingItem, toQueueItem } from './pushMessages';
import { usePushNotificationPermissions } from './usePushNotificationPermissions';

type Add = (item?: INotificationMessage) => void;
type Sender = 'push' | 'marketing';

/** Gathers push messages; they are handled one at a time, once the customer whom they are for can see them. */
export function PushNotificationManager() {
  const [queue, setQueue] = useState<(INotificationMessage & { uid: string })[]>([]);
  const isSignedIn = useIsAuthenticated();
  const uid = useStoreState((state) => state.auth.uid);
  const isNavigationReady = useCurrentRouteName() !== undefined;
  usePushToken();

  useEffect(() => {
    const addFrom =
      (sender: Sender): Add =>
      (item) => {
        const recipient = uidOfRecipient(sender);
        if (item && recipient) setQueue((items) => [...items, { ...item, uid: recipient }]);
      };
    const stopPush = listenToPush(addFrom('push'));
    const stopMarketing = listenToMarketing(addFrom('marketing'));
    return () => {
      stopPush();
      stopMarketing();
    };
  }, []);

  if (!isSignedIn || !isNavigationReady) return null;
  const own = queue.filter((item) => item.uid === uid);
  return (
    <PushNotificationHandler
      queue={own}
      removeFirst={() => setQueue((items) => items.filter((item) => item !== own[0]))}
    />
  );
}

let lastUid = '';

/**
 * The services send to the customer for whom the phone was last registered; the marketing service follows the sign-in by
 * itself. Until the registration is answered, a message may be for the former customer or already for the new one: then
 * nobody may read it, unless they are the same.
 */
function uidOfRecipient(sender: Sender) {
  const { isRegisteredForPush, isAuthenticated, uid } = getStore()?.getState().auth ?? {};
  if (sender === 'push' ? isRegisteredForPush : isAuthenticated) return uid;
  return isAuthenticated && uid !== lastUid ? '' : lastUid;
}

whenSigningOut(() => {
  lastUid = uidOfRecipient('push') ?? '';
  push.unregister().catch(captureException);
});

function listenToPush(add: Add) {
  const stops = [
    push.onMessage((message) => add(toQueueItem(message, false))),
    push.onOpened((message) => add(toQueueItem(message, true))),
  ];
  push.getLaunchMessage().then(
    (message) => add(message ? toQueueItem(message, true) : undefined),
    () => {},
  );
  return () => {
    for (const stop of stops) stop();
  };
}

/** The service reports a pressed message more than once; only the first report after a return to the app counts. */
function listenToMarketing(add: Add) {
  let isReportDue = true;
  let before: string = getAppStatus();
  const stop = subscribeToAppStatus((status) => {
    if (status === 'active' && before !== 'active') isReportDue = true;
    before = status;
  });
  marketing.start('brindle', settings.marketingAppGroup, (type, data) => {
    if (type === MarketingCallback.CustomAction) add(toMarketingItem(data));
    if (type === MarketingCallback.NotificationOpened && isReportDue) {
      isReportDue = false;
      add(toMarketingItem(data));
    }
  });
  return stop;
}

/** Keeps the push token in the profile, from where the packages send it to their services. */
function usePushToken() {
  const isAllowed = usePushNotificationPermissions();
  const storedToken = useStoreState((state) => state.auth.userProfile.pushNotificationToken);
  const { updateUserProfile } = useStoreActions((actions) => actions.auth);

  useEffect(() => {
    // A phone without push has no token; storing that would run this effect again without end.
    const keep = (token: string | null) => {
      if (token && token !== storedToken) updateUserProfile({ pushNotificationToken: token });
    };
    if (isAllowed) {
      readToken().then(keep, (error) =>
        addBreadcrumb('Exception during token setup', 'push-notification', { error: getErrorMessage(error) }),
      );
    }
    return push.onTokenRefresh(keep);
  }, [isAllowed, storedToken, updateUserProfile]);
}

async function readToken() {
  if (!push.isRegistered()) await push.register();
  return push.getToken();
}
