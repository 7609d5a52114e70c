import { useNavigation } from '@react-navigation/native';
import { type AppNavigation, isRequestCanceled, showToast, ToastyType, useSendOnce } from 'kad-engine';
import { useRef } from 'react';
import { showWriteFailure, withPharmacyLoader } from '../../handleApiCall';
import { somethingWentWrongModal } from '../../ui/somethingWentWrongModal';
import { PharmacyScriptApi } from '../api';
import { loadCurrentScripts, quantitiesWithout } from '../basket/prescriptions';
import { useScriptBasket } from '../basket/useScriptBasket';

const COULD_NOT_CLOSE = "We could not update your script's status at the moment. Please try again later.";

/** Cancels the script, or moves it to the history, and takes its medicine out of the basket. */
export function useCloseScript(scriptId: string) {
  const navigation = useNavigation<AppNavigation>();
  const basket = useScriptBasket();
  const stillPrescribed = useRef<Record<string, number>>({});

  const closeScript = async (successMessage: string) => {
    const current = await loadCurrentScripts();
    if (isRequestCanceled(current.error)) return;
    if (!current.ok) return somethingWentWrongModal(COULD_NOT_CLOSE);
    const scripts = current.result.currentScripts ?? [];
    // An earlier press may have closed it, unseen: the list then no longer tells its medicine.
    if (scripts.some(({ id }) => id === scriptId)) stillPrescribed.current = quantitiesWithout(scriptId, scripts);
    const isBasketKnown = !Object.keys(stillPrescribed.current).length || (await basket.load());

    const outcome = await PharmacyScriptApi.updateScript({ id: scriptId, status: 'cancelled' });
    if (outcome === 'signed out') return;
    if (outcome.state !== 'done') return showWriteFailure(outcome, COULD_NOT_CLOSE);
    basket.lowerTo(stillPrescribed.current);
    const message = isBasketKnown ? successMessage : `${successMessage}. Its medicine may still be in your basket.`;
    showToast({ message, type: ToastyType.Success, toastyTimer: 3000, hasDismissButton: true });
    navigation.replace('module-curavo-My Scripts');
  };

  return useSendOnce((_attempt, successMessage: string) =>
    withPharmacyLoader('rushkoStandard', () => closeScript(successMessage)),
  ).send;
}
