import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { CustomPopupConfiguration } from '../contract';
import { useCurrentRouteName } from '../navigation/currentRoute';
import { whenScreenIsFree } from '../overlays/screenIsFree';
import { useStoreActions, useStoreState } from '../store/hooks';
import type { UniversalPopUp } from '../store/universalPopUps';
import { getCurrentDate } from '../time/calendar';
import { followPopUp } from './followPopUp';

const HOME = 'kad-module-rushko-Home';

/** Shows the pop-ups that the back end defines, on Home, each at most once a day. */
export function ModalManager({ customPopups }: { customPopups: CustomPopupConfiguration[] }) {
  const routeName = useCurrentRouteName();
  const popups = useStoreState((state) => state.universalPopUps.popups);
  const { modal } = useStoreActions((actions) => actions.ui);
  const { updatePopUp } = useStoreActions((actions) => actions.universalPopUps);

  const showNext = useEffectEvent(() => {
    const popup = popups.find(({ active }) => active);
    if (!popup || !isDue(popup)) return;

    const closeModal = () => {
      modal.hideModal();
      updatePopUp(afterShowing(popup));
    };
    const Custom = customPopups.find(({ popupID }) => popupID === popup.templateID)?.component;
    if (Custom) {
      modal.showModal({
        customModal: <Custom {...popup} closeModal={closeModal} />,
        dismissable: popup.dismissable ?? true,
      });
    } else modal.showModal(plainDialog(popup, closeModal));
  });

  useEffect(() => {
    if (routeName !== HOME || !popups.length) return;
    return whenScreenIsFree(() => showNext());
  }, [routeName, popups]);

  return null;
}

function isDue({ presentedDate, expiringOn }: UniversalPopUp) {
  return presentedDate !== getCurrentDate() && !(expiringOn && expiringOn < Date.now());
}

function afterShowing(popup: UniversalPopUp): UniversalPopUp {
  const { counter = 0 } = popup;
  return { ...popup, ...(counter > 0 ? { counter: counter - 1 } : { active: false }), presentedDate: getCurrentDate() };
}

function plainDialog(popup: UniversalPopUp, close: () => void) {
  return {
    headerContent: popup.icon ? <Image source={{ uri: popup.icon }} style={styles.icon} /> : undefined,
    title: popup.header,
    message: popup.message,
    ...(popup.isForCallToAction && {
      primaryActionText: popup.callToAction,
      primaryAction: () => {
        followPopUp(popup);
        close();
      },
    }),
    secondaryActionText: popup.closeButton,
    secondaryAction: close,
    primaryButtonColor: popup.primaryButtonColor,
    primaryButtonTextColor: popup.primaryButtonTextColor,
  };
}

const styles = StyleSheet.create({
  icon: { width: '100%', height: 350, resizeMode: 'stretch' },
});
