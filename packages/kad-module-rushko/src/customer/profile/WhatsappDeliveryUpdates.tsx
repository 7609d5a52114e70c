import { Spacer } from 'kad-ui-library';
import { PhoneNumberInput } from './PhoneNumberInput';
import { useCustomerSettings } from './useCustomerSettings';

/** The number that gets updates of late orders, which may be another than the customer signs in with. */
export function WhatsappDeliveryUpdates() {
  const { whatsappNo = '', handleWhatsappMobileChange } = useCustomerSettings();
  return (
    <Spacer>
      <PhoneNumberInput numberValue={whatsappNo} handleMobileNumberChange={handleWhatsappMobileChange} />
    </Spacer>
  );
}
