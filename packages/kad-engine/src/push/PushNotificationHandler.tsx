import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { safeNavigate } from '../navigation/safeNavigate';
import { useCurrentRouteName } from '../navigation/useCurrentRouteName';
import { useStoreActions, useStoreState } from '../store/hooks';
import { type INotificationMessage, routeOf } from './pushMessages';

interface PushNotificationHandlerProps {
  queue: INotificationMessage[];
  removeFirst: () => void;
}

/** Opens or shows the first message once nothing else stands in front of the customer. */
export function PushNotificationHandler({ queue, removeFirst }: PushNotificationHandlerProps) {
  const routeName = useCurrentRouteName();
  const areReady = useStoreState((state) => state.modules.areAllModulesReady);
  const isCovered = useStoreState(({ ui }) => Boolean(ui.modal.config.isVisible) || ui.blockingModal.activeCount > 0);
  const { showModal, hideModal } = useStoreActions((actions) => actions.ui.modal);
  const isFree = areReady && !isCovered && !routeName?.includes('SplashScreen');
  const first = queue[0];

  const handle = useEffectEvent((item: INotificationMessage) => {
    const { title, message, isBackground } = item;
    const route = routeOf(item);
    const open = route && (() => safeNavigate(route.name, route.params));
    if (isBackground && open) {
      removeFirst();
      open();
    } else if (title && message) {
      const close = () => {
        hideModal();
        removeFirst();
      };
      const closeAndOpen =
        open &&
        (() => {
          close();
          open();
        });
      showModal({ title, message, isNotification: true, onCloseAction: close, onBodyPressAction: closeAndOpen });
    } else removeFirst();
  });

  useEffect(() => {
    if (isFree && first) handle(first);
  }, [isFree, first]);

  return <View testID="push-notification-handler" />;
}
