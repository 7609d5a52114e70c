import { safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { checkIfAddressIsEnriched } from '../../../customer/addresses/address';
import { addReplacementIdsToLineItems } from '../../../customer/cart/changeManyLines';
import { refreshCarts, waitForNews } from '../../../customer/cart/confirmedCarts';
import { serviceOptionId } from '../../../serviceOptions';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryActions, deliveryState } from '../../../store';
import { askForTvLicence } from '../tv-licence/askForTvLicence';

/** The way to the Order Summary: TV licence, payments pop-up, address. Without `products` the lines keep their backups. */
export function useContinueToSummary(products: Product[] | undefined) {
  const [showsPaymentsPopup, setShowsPaymentsPopup] = useState(false);

  function openSummary() {
    const address = deliveryState().deliveryAddress.deliveryAddress;
    if (!address || checkIfAddressIsEnriched(address)) {
      safeNavigate('kad-module-rushko-OrderSummary');
    } else {
      safeNavigate('kad-module-rushko-EnrichYourAddressScreen', {
        address,
        isAddingNewAddress: false,
        isEnrichingAddress: true,
      });
    }
  }

  function handOff() {
    if (claimPaymentsPopup()) setShowsPaymentsPopup(true);
    else openSummary();
  }

  const { send: proceed } = useSendOnce(async ({ step }) => {
    await step(withLoader(() => waitForNews(refreshCarts())));
    const { sixtyMinCart, oneDayCart, checkoutServiceOption } = deliveryState().cart;
    addReplacementIdsToLineItems(sixtyMinCart, oneDayCart, products);

    const needsLicence = oneDayCart.tvLicenceRequired && !oneDayCart.tvLicenceVerified;
    if (!needsLicence || checkoutServiceOption === serviceOptionId.SixtyMinute) return handOff();
    askForTvLicence(oneDayCart.id, handOff);
  });

  function acknowledgePaymentsPopup() {
    setShowsPaymentsPopup(false);
    openSummary();
  }

  return { proceed, showsPaymentsPopup, acknowledgePaymentsPopup };
}

/** True at the first checkout of a session, for customers whose profile still asks for the pop-up. */
function claimPaymentsPopup(): boolean {
  const { isNewSession, paymentPopupAtCheckoutCounter, paymentPopupAtCheckoutViewCounter: views } = deliveryState().app;
  const { updateIsNewSession, updatePaymentPopupAtCheckoutCounter } = deliveryActions().app;
  const isDue = !!isNewSession && views < (paymentPopupAtCheckoutCounter ?? 0);
  if (isDue) {
    updatePaymentPopupAtCheckoutCounter(views + 1);
    updateIsNewSession(false);
  } else {
    if (!views) updatePaymentPopupAtCheckoutCounter(0);
    if (isNewSession === null) updateIsNewSession(true);
  }
  return isDue;
}
