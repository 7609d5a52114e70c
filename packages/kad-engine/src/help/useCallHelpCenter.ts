import { callPharmacy, getPharmacyPhoneNumber } from '../links/phoneCalls';
import { useStoreState } from '../store/hooks';

export function useCallHelpCenter() {
  return { curavoPhoneNumber: useStoreState(getPharmacyPhoneNumber), callPharmacy };
}
