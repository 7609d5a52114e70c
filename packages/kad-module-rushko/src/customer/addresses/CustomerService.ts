import type { CustomerProfile } from 'kad-contracts/customer';
import { captureException, isRequestCanceled } from 'kad-engine';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryActions, deliveryState } from '../../store';
import { customerApi } from '../profile/api';

export const CustomerService = {
  /** Loads the customer's record again and stores it. */
  async refreshCustomer(): Promise<CustomerProfile | null> {
    const customerId = selectUserIdentifier(deliveryState());
    if (!customerId) return null;
    const { result, error } = await customerApi.getUser(customerId);
    if (result?.identifier) {
      deliveryActions().user.updateUser(result);
      return result;
    }
    if (!isRequestCanceled(error))
      captureException(new Error('Customer refresh failed: customer endpoint returned no record'));
    return null;
  },
};
