import { useNavigation } from '@react-navigation/native';
import { safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { sendCustomerReplacementDecision } from '../../../customer/orders/api';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { createBackupProductType } from '../../../shop/catalogue/backupChoice';
import type { Product } from '../../../shop/catalogue/product';
import type { ProductBackupRouteParams } from '../screens';
import { createReplacementDecision } from './replacementItems';
import { confirmChoiceSent, saveBackupChoice } from './useProductBackup';

export const isLiveShopping = ({ order, previousScreen }: ProductBackupRouteParams) =>
  !!order && previousScreen === 'LiveShoppingScreen';

/** Saves a backup, or without one the refusal, and leaves the screen. After a failure the screen stays. */
export function useSendBackupChoice(params: ProductBackupRouteParams) {
  const navigation = useNavigation();
  const { order, previousScreen } = params;

  const { send } = useSendOnce(async (_attempt, backup?: Product) => {
    if (!(await withLoader(() => sendChoice(params, backup)))) return false;
    if (backup && previousScreen === 'TellUsMoreScreen') {
      safeNavigate('kad-module-rushko-TellUsMoreScreen', { previousScreen: 'ProductBackupScreen' });
      return true;
    }
    navigation.goBack();
    if (backup && order && isLiveShopping(params)) {
      safeNavigate('kad-module-rushko-LiveShoppingScreen', {
        trackingStatus: order.status?.code,
        orderId: order.id,
        orderGroupId: order.orderGroupId,
      });
    }
    return true;
  });
  return send;
}

async function sendChoice({ product, order, orderItem }: ProductBackupRouteParams, backup?: Product) {
  const choice = createBackupProductType(!backup, backup?.id, backup?.selectedWeightRange);
  const isSaved = await saveBackupChoice(product, choice);
  if (!orderItem) return isSaved;

  const orderGroupId = orderItem.orderId || order?.orderGroupId;
  if (orderGroupId) await getSingleOrderGroupAndCommitToStore(orderGroupId);
  if (!isSaved) return false;
  return confirmChoiceSent(await sendCustomerReplacementDecision(createReplacementDecision(orderItem, backup)));
}
