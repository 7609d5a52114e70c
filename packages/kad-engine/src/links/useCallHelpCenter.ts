import { useStoreState } from '../store/hooks';
import { callPharmacy, getPharmacyPhoneNumber } from './phoneCalls';

export function useCallHelpCenter() {
  return { curavoPhoneNumber: useStoreState(getPharmacyPhoneNumber), callPharmacy };
}
