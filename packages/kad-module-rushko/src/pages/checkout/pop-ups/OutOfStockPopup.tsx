import { safeNavigate } from 'kad-engine';
import { GenericPopup } from '../../../ui/modals/GenericPopup';

export function OutOfStockPopup({ visible }: { visible: boolean }) {
  return (
    <GenericPopup
      visible={visible}
      heading="Sorry, some products are currently out of stock"
      headingStyle={{ fontSize: 18 }}
      body="One or more products in your basket is out of stock. Please remove it before checking out your order."
      primaryButtonText="Got it"
      primaryButtonOnSelected={() => safeNavigate('kad-module-rushko-Basket')}
    />
  );
}
