import type { CustomerProfile } from 'kad-contracts/customer';
import { paymentsService } from 'local-backend/src/payments/service';
import { testDeliveryWrites } from '../../api/testing';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryState } from '../../store';
import { customerApi } from './api';

type Account = { customer: CustomerProfile };

const customerId = () => selectUserIdentifier(deliveryState()) ?? '';
const preferences = ({ customer }: Account) => customer.communicationPreferences;

testDeliveryWrites(customerApi, [paymentsService], {
  updateUser: {
    args: () => ({ customerId: customerId(), whatsappMobile: '+27831112222' }),
    held: ({ customer }: Account) => customer.whatsAppMobile,
    becomes: '+27831112222',
  },
  updateUserWhatsAppNotificationOptIn: {
    args: () => ({ customerId: customerId(), optIn: false }),
    held: (account: Account) => preferences(account)?.whatsAppOptIn?.optIn,
    becomes: false,
  },
  updateUserPushNotificationOptIn: {
    args: () => ({ customerId: customerId(), optIn: false }),
    held: (account: Account) => preferences(account)?.phoneNotificationPermission,
    becomes: false,
  },
  setDoNotPopUpCVV: {
    args: customerId,
    held: ({ customer }: Account) => customer.dontPopUpCVV,
    becomes: true,
  },
});
