/*
 * Brings the customer's pop-ups from the server to the engine by way of the delivery store. The
 * fetch writes the list and its flag to the store, that change wakes the hook, and the hook
 * converts the pop-ups and hands them over while its screen is focused. What the customer has seen
 * is reported back separately.
 */
import { useIsFocused } from '@react-navigation/native';
import type { InAppPopup } from 'kad-contracts/pages';
import { afterFirstPage, getStore, type UniversalPopUp, useStoreActions } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { useEffect, useRef, useState } from 'react';
import { MODULE_ID } from '../../../constants';
import { selectUserIdentifier } from '../../../session/selectors';
import { getStoreIds } from '../../../session/storeContexts';
import { PopupIds } from '../../../shop/catalogue/merchandising';
import { deliveryActions, deliveryState, useDelivery } from '../../../store';
import { pagesApi } from '../api';

/** Fetches the customer's pop-ups and hands them to the engine, which decides when each one shows. True once they are known. */
export function useInAppPopups(): boolean {
  const isFocused = useIsFocused();
  const popups = useDelivery(({ app }) => (app.hasUnseenPopup ? app.inAppPopupState : undefined));
  const { managePopUp } = useStoreActions((actions) => actions.universalPopUps);
  // Starts with the list the store holds at mount, so that one is not handed over again. The
  // comparison is by reference: only a newly stored array counts as new.
  const handedOver = useRef(popups);
  const [areKnown, setAreKnown] = useState(false);

  useEffect(() => {
    // Turns true as well when there is no customer or no result: the question is settled, even if
    // there is nothing to show.
    afterFirstPage(() => getActivePopups().then(() => setAreKnown(true)));
  }, []);

  useEffect(() => {
    // A list that arrives while the screen is out of focus is not noted as handed over, so it goes
    // out when focus returns.
    if (!isFocused || !popups || popups === handedOver.current) return;
    handedOver.current = popups;
    // One at a time: the engine drops a pop-up whose name it knows already.
    for (const popup of popups) if ((popup.counter ?? 0) > 0) managePopUp([toUniversalPopUp(popup)]);
  }, [isFocused, popups, managePopUp]);

  return areKnown;
}

const getDeviceId = () => getStore()?.getState().deviceInfo.deviceId ?? '';

async function getActivePopups() {
  const userId = selectUserIdentifier(deliveryState());
  if (!userId) return;
  const storeIds = getStoreIds(deliveryState().catalogue.storeContexts);
  const { result } = await pagesApi.getUserDefinedInAppPopup(userId, getDeviceId(), storeIds);
  if (!result) return;
  const { updateInAppPopup, updateHasNewPopup } = deliveryActions().app;
  // The list goes in before the flag, because the hook reads the list only once the flag is set.
  updateInAppPopup(result.popUps ?? []);
  updateHasNewPopup(!!result.popUps?.length);
}

export function setPopupAsSeen(popUpId: string) {
  pagesApi.setPopupAsViewed(popUpId, getDeviceId(), selectUserIdentifier(deliveryState()) ?? '');
}

function toUniversalPopUp({ startingOn, ...popup }: InAppPopup): UniversalPopUp {
  // The spread comes first so that the fields below it replace the server's own.
  return {
    ...popup,
    id: popup.id ?? '',
    name: popup.name ?? '',
    templateID: PopupIds.PagesInAppPopupId,
    moduleId: MODULE_ID,
    screenId: popup.superAppScreen,
    params: { isActive: false },
    primaryButtonColor: theme.colors.brindleTeal,
    primaryButtonTextColor: theme.colors.white,
    presentedDate: String(startingOn),
  };
}
