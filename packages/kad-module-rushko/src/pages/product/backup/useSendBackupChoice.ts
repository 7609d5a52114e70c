import { useNavigation } from '@react-navigation/native';
import type { OrderGroup, OrderItem } from 'kad-contracts/orders';
import { safeNavigate, showToast, ToastyType, useSendOnce, withLoader } from 'kad-engine';
import { sendCustomerReplacementDecision } from '../../../customer/orders/api';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { createBackupProductType } from '../../../shop/catalogue/backupChoice';
import type { Product } from '../../../shop/catalogue/product';
import type { ProductBackupRouteParams } from '../screens';
import { confirmChoiceSent, saveBackupChoice } from './productBackup';
import { createReplacementDecision } from './replacementItems';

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
  if (!orderItem || !isSaved) return isSaved;

  const outcome = await sendCustomerReplacementDecision(createReplacementDecision(orderItem, backup));
  const orderGroupId = orderItem.orderId || order?.orderGroupId;
  const group = orderGroupId && (await getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true));
  if (outcome !== 'signed out' && outcome.state === 'refused' && group && !isWaitingAt(orderItem, group)) {
    showToast({ message: 'Your picker has already moved on from this product.', type: ToastyType.Info });
    return true;
  }
  return confirmChoiceSent(outcome);
}

const isWaitingAt = (item: OrderItem, { orders = [] }: OrderGroup) =>
  orders.some(({ orderItems }) =>
    orderItems?.some(({ id, pendingReplacementInfo }) => id === item.id && pendingReplacementInfo),
  );
