import { useNavigation } from '@react-navigation/native';
import type { TvLicenceRefusal } from 'kad-contracts/checkout';
import { isRequestCanceled, showToast, ToastyType, useSendOnce, useStoreState, withLoader } from 'kad-engine';
import { useState } from 'react';
import { getConfirmedCarts, overwriteCart } from '../../../customer/cart/confirmedCarts';
import { validateTvLicence } from '../../../customer/orders/checkoutApi';
import { continueCheckout } from './askForTvLicence';
import { buildLicenceRequest, type LicenceForm } from './licence';

export function useTvLicenceCheck(cartId: string) {
  const navigation = useNavigation();
  const profile = useStoreState(({ auth }) => auth.userProfile);
  const [form, setForm] = useState<LicenceForm>({
    idNumber: (profile?.saIdNumber || profile?.passportNumber) ?? undefined,
    accountNumber: '',
  });
  const [refusal, setRefusal] = useState<TvLicenceRefusal>();
  const request = buildLicenceRequest(form, cartId);

  const { send: verify } = useSendOnce(async () => {
    if (!request) return false;
    setRefusal(undefined);
    const response = await withLoader(() => validateTvLicence(request));
    if (isRequestCanceled(response.error)) return false;
    if (!response.ok) {
      setRefusal((response.error?.response?.data as TvLicenceRefusal | undefined) || {});
      return false;
    }
    const cart = getConfirmedCarts().find(({ id }) => id === cartId);
    if (cart) overwriteCart({ ...cart, tvLicenceVerified: true });
    navigation.goBack();
    showToast({ message: 'TV licence verified', type: ToastyType.Info, hasDismissButton: true });
    continueCheckout();
    return true;
  });

  return {
    form,
    change: (changes: Partial<LicenceForm>) => setForm((former) => ({ ...former, ...changes })),
    canVerify: !!request,
    verify: () => verify(),
    refusal,
    dismissRefusal: () => setRefusal(undefined),
  };
}
