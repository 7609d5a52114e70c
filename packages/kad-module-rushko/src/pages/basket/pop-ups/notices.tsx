import type { CartSavings } from 'kad-contracts/orders';
import { getFormattedAmount } from 'kad-engine';
import { View } from 'react-native';
import { DEFAULT_PRICE_FACTOR } from '../../../constants';
import { KudoSavingsPlusBadgeImage } from '../../../icons/KudoSavingsPlusBadgeImage';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { BoldText } from '../../../ui/text/StyledText';
import { Paragraph } from './popupParts';

// The pop-ups whose words are fixed. Each shows for as long as it is mounted.

interface Closable {
  onClose: () => void;
}

function notice(heading: string, body: string, button: string) {
  return function Notice({ onClose }: Closable) {
    return (
      <GenericPopup
        visible
        heading={heading}
        body={body}
        primaryButtonText={button}
        primaryButtonOnSelected={onClose}
        onRequestClose={onClose}
      />
    );
  };
}

export const DailyCapacityReached = notice(
  'We’ve reached our order capacity for the day',
  'We’re unable to process your delivery. Please try again tomorrow morning.',
  'Okay, got it',
);

export const ProductsOutOfStock = notice(
  'Sorry, some products are currently out of stock',
  'One or more products in your basket is out of stock. Please remove it before checking out your order.',
  'Got it',
);

export const DeliveryItemsNotAvailable = notice(
  'Some items are not currently available for delivery',
  'We’re sorry about that. Please update your basket to proceed.',
  'Okay, got it',
);

export const CategorySpendSavingExceeded = notice(
  'Category spend saving!',
  'This promotion was triggered because you have exceeded a spending threshold in a category. Enjoy!',
  'Got It',
);

export function BasketSavingsInformation({ basketSavings, onClose }: Closable & { basketSavings: CartSavings }) {
  const line = (label: string, cents: number) => (
    <Paragraph>
      {label} <BoldText>{getFormattedAmount(cents / DEFAULT_PRICE_FACTOR)}</BoldText>
    </Paragraph>
  );
  return (
    <GenericPopup
      visible
      heading="How is this calculated?"
      popupBodyComponent={
        <View>
          {line('Product savings', basketSavings.productSavings)}
          {line('Promo code applied', basketSavings.discountCodesSavings)}
          {line('Total Saving', basketSavings.totalSavings)}
        </View>
      }
      primaryButtonText="Got It"
      primaryButtonOnSelected={onClose}
      onRequestClose={onClose}
    />
  );
}

export function KudoSavingPlusFreeDelivery({ onClose, onCheckout }: Closable & { onCheckout: () => void }) {
  return (
    <GenericPopup
      visible
      topComponent={<KudoSavingsPlusBadgeImage size={53} />}
      heading="Heads up, you’re missing out on FREE delivery!"
      body="One or both of your orders fall under the threshold for free delivery."
      primaryButtonText="Back To Basket"
      primaryButtonOnSelected={onClose}
      onRequestClose={onClose}
      secondaryButtonText="Continue to Checkout"
      secondaryButtonOnSelected={onCheckout}
    />
  );
}

/** For customers without the second slot display. */
function classicRemoval(delivery: string) {
  return function ClassicRemoval({ onRemove, onClose }: Closable & { onRemove: () => void }) {
    return (
      <GenericPopup
        visible
        heading={`This will remove your ${delivery} delivery from the basket`}
        primaryButtonText={`Remove ${delivery} Delivery`}
        primaryButtonOnSelected={onRemove}
        secondaryButtonText="Cancel"
        secondaryButtonOnSelected={onClose}
        onRequestClose={onClose}
      />
    );
  };
}

export const GroceryDeliveryRemoval = classicRemoval('Grocery');
export const HyperDeliveryRemoval = classicRemoval('Hyper');
