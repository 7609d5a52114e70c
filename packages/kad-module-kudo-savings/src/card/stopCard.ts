import { getStore, safeNavigate, showToast, ToastyType, withLoader } from 'kad-engine';
import { Alert } from 'react-native';
import { currentSession } from '../profile';
import { showFailureToast } from '../ui/showFailureToast';
import { StopMyCardApi } from './api';

export async function stopCard(cardNumber: string) {
  const response = await withLoader(() => StopMyCardApi.stopMyCardApiCall(cardNumber, currentSession().accessToken));
  if (!response.ok) {
    const reason = response.error?.response?.data?.exception;
    if (reason) Alert.alert(reason);
    else showFailureToast(response);
    return;
  }
  // Merged, because the gateway's user knows nothing of flags, plan and savings.
  getStore()
    ?.getActions()
    .auth.updateUserProfile(response.result.response?.user ?? {});
  showToast({ type: ToastyType.Success, message: 'Card stopped successfully' });
  safeNavigate('module-profile-Home');
}
