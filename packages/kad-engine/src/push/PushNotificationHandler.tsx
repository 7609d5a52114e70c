import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { openFromOutside } from '../navigation/openFromOutside';
import { whenScreenIsFree } from '../overlays/screenIsFree';
import { useStoreActions, useStoreState } from '../store/hooks';
import { type INotificationMessage, routeOf } from './pushMessages';

interface PushNotificationHandlerProps {
  queue: INotificationMessage[];
  removeFirst: () => void;
}

/** Opens or shows the first message once the screen is free. */
export function PushNotificationHandler({ queue, removeFirst }: PushNotificationHandlerProps) {
  const showsDialog = useStoreState((state) => state.ui.modal.config.isVisible);
  const { showModal, hideModal } = useStoreActions((actions) => actions.ui.modal);
  const first = queue[0];

  const handle = useEffectEvent((item: INotificationMessage) => {
    const { title, message, isBackground } = item;
    const route = routeOf(item);
    const open = route && (() => openFromOutside(route.name, route.params));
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

  // A message whose dialog was dismissed or replaced is still the first, and shows again.
  useEffect(() => {
    if (!first || showsDialog) return;
    return whenScreenIsFree(() => handle(first));
  }, [first, showsDialog]);

  return <View testID="push-notification-handler" />;
}
