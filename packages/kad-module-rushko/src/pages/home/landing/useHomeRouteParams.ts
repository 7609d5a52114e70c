import { ButtonVariant, isRequestCanceled, safeNavigate, showToast, ToastyType } from 'kad-engine';
import { getNetworkStatus } from 'kad-platform/network';
import { useEffect, useEffectEvent, useState } from 'react';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { deliveryActions } from '../../../store';
import { offerToPayDigitalOrderAgain } from '../../paying/flow/payAgainOffer';
import type { HomeRouteParams } from '../screens';
import { tellAtHome } from '../tellAtHome';
import type { OpenSheets } from './HomeSheets';
import { offerNotifications } from './notifications';
import { handleSponsoredListDeepLink } from './sponsoredLists';

/** The parameters that Home takes off its route once it has acted on them, with the values that it leaves. */
const CLEARED: HomeRouteParams = {
  showReturnSubmittedModal: false,
  showReturnPeekabooModal: false,
  showRequestAndReturnSubmittedModal: false,
  showCreditUpdatedToasty: false,
  showDeliveryNotReceivedModal: undefined,
  deliveryNotReceivedData: undefined,
  digitalOrderId: undefined,
  sheets: undefined,
};

/** Acts on what other flows, links and push messages leave on Home's route, once for each arrival. */
export function useHomeRouteParams(params: HomeRouteParams | undefined, setParams: (change: HomeRouteParams) => void) {
  const [sheets, setSheets] = useState<OpenSheets>({});

  const arrive = useEffectEvent((arrived: HomeRouteParams) => {
    if (arrived.isHandled) return;
    actOn(arrived);
    setSheets((open) => ({ ...open, ...sheetsAskedFor(arrived) }));

    const used = Object.entries(CLEARED).filter(([name]) => arrived[name as keyof HomeRouteParams]);
    if (used.length) setParams({ ...Object.fromEntries(used), isHandled: true });
  });
  useEffect(() => {
    arrive(params ?? {});
  }, [params]);

  const reopenLater = useEffectEvent(() => {
    const isLost = getNetworkStatus().isConnected === false && Object.values(sheets).some(Boolean);
    if (isLost) tellAtHome({ sheets });
  });
  useEffect(() => () => reopenLater(), []);

  return { sheets, closeSheet: (sheet: keyof OpenSheets) => setSheets((open) => ({ ...open, [sheet]: undefined })) };
}

function sheetsAskedFor({ returnId, returnGroupId, creditAmount, ...params }: HomeRouteParams): OpenSheets {
  return {
    trackedOrderId: params.orderId,
    ...params.sheets,
    ...(params.showReturnSubmittedModal && { returnSubmitted: true }),
    ...(params.showReturnPeekabooModal && { returnComplete: { returnId, returnGroupId } }),
    ...(params.showDeliveryNotReceivedModal && { deliveryNotReceived: params.deliveryNotReceivedData }),
    ...(params.showRequestAndReturnSubmittedModal && { requestAndReturnSubmitted: { creditAmount } }),
  };
}

function actOn(params: HomeRouteParams) {
  if (params.showNotificationsOptInModals) offerNotifications();
  if (params.isExternal && params.failed) {
    showToast({
      message: 'Sorry, we couldn’t process your payment. Please try again in a few minutes.',
      type: ToastyType.Error,
      hasDismissButton: true,
    });
  }
  if (params.clearCreditRequestState) deliveryActions().creditRequest.clearCreditRequestStoreState();
  if (params.product || params.productAUoM) openLinkedProduct(params);
  if (params.sponsoredListId) handleSponsoredListDeepLink(params.sponsoredListId);
  if (params.showCreditUpdatedToasty) {
    showToast({
      message: 'Your credit has been issued',
      type: ToastyType.None,
      toastyTimer: 5000,
      primaryActionTitle: 'Open Wallet',
      primaryActionButtonVariant: ButtonVariant.PrimaryAction,
      primaryAction: () => safeNavigate('kad-module-rushko-WalletBalance'),
    });
  }
  if (params.digitalOrderId) offerToPayDigitalOrderAgain(params.digitalOrderId);
}

/** A link often starts the app, and the usual two seconds pass while Home is still being drawn. */
const LINK_TOAST_MS = 5000;

async function openLinkedProduct({ product: id, productAUoM }: HomeRouteParams) {
  const response = await loadProductPage({ productIds: id ? [id] : undefined, productAUoM });
  if (!response.ok) {
    if (isRequestCanceled(response.error)) return;
    showToast({
      message: "We couldn't load this product. Please try again.",
      type: ToastyType.Error,
      toastyTimer: LINK_TOAST_MS,
    });
    return;
  }
  const [product, ...others] = response.result.products;
  if (product && !others.length) safeNavigate('kad-module-rushko-ProductDisplayScreen', { product });
  else showToast({ message: 'Product does not exist', type: ToastyType.Info, toastyTimer: LINK_TOAST_MS });
}
