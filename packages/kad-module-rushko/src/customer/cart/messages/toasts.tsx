import type { DeliveryCart } from 'kad-contracts/orders';
import { announceMessage, ButtonVariant, safeNavigate, showToast, type ToastyConfig, ToastyType } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { useEffect } from 'react';
import { ProductLimitMessageType, ProductLimitReachedToasty } from '../../../shop/catalogue/limits';
import type { Product } from '../../../shop/catalogue/product';
import { StyledText } from '../../../ui/text/StyledText';

export function showErrorToast(message: string) {
  showToast({ message, type: ToastyType.Error, hasDismissButton: true });
}

export const showUpdateFailedToast = () => showErrorToast('Failed to update your basket.');

/** The changes are sent again until the network answers. */
export const showUpdateDelayedToast = () =>
  showErrorToast('You may have slow internet connectivity. Your basket will be updated as soon as possible.');

export const getItemLimitText = (cart?: DeliveryCart | null) =>
  `You have reached your ${cart?.maximumCartSize} item limit.`;

export const showItemLimitToast = (cart: DeliveryCart) => showErrorToast(getItemLimitText(cart));

type Stocked = Pick<Product, 'stockOnHand'>;

/** Why the customer cannot have this many. */
export function getProductLimitText({ stockOnHand }: Stocked, quantity: number): string {
  const { LimitedStockAvailable, MaxQuantityReached } = ProductLimitMessageType;
  return quantity > (stockOnHand ?? Infinity) ? LimitedStockAvailable : MaxQuantityReached;
}

function getProductLimitReachedToasty(product: Stocked, quantity: number): ToastyConfig {
  return { ...ProductLimitReachedToasty, message: getProductLimitText(product, quantity) };
}

export function showProductLimitToast(product: Product, quantity: number) {
  showToast(getProductLimitReachedToasty(product, quantity));
}

export const openBasket = () => safeNavigate('kad-module-rushko-Basket');

/** Confirms a change, and offers the way to the Basket. */
export function showBasketToast(toast: ToastyConfig) {
  showToast({
    type: ToastyType.None,
    primaryActionTitle: 'Open Basket',
    primaryActionButtonVariant: ButtonVariant.SecondaryAction,
    primaryAction: openBasket,
    ...toast,
  });
}

interface MessageProps {
  nonBoldFirstText: string;
  boldText: string;
  boldWeight?: '700' | '800';
}

export function ChangedCartToastyMessage({ nonBoldFirstText, boldText, boldWeight = '700' }: MessageProps) {
  useEffect(() => {
    announceMessage(nonBoldFirstText + boldText, false);
  }, [nonBoldFirstText, boldText]);
  return (
    <StyledText fontColor={theme.colors.greyLight}>
      {nonBoldFirstText}
      <StyledText fontColor={theme.colors.greyLight} fontWeight={boldWeight}>
        {boldText}
      </StyledText>
    </StyledText>
  );
}
