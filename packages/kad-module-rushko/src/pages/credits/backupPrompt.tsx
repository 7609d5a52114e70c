import { ask, safeNavigate, withLoader } from 'kad-engine';
import { tellChangeFailed } from '../../customer/orders/changeFailed';
import { BackupSelectionHeader } from '../../icons/returnPictures';
import { loadProductPage } from '../../shop/catalogue/filters/loadProductPage';

/** For a customer who did not like the store's backup. `previousScreen` is where they return after choosing one. */
export function showBackupPrompt(productId: string | undefined, previousScreen?: string, buttonText = 'Update Backup') {
  async function chooseBackup() {
    if (!productId) return;
    const { ok, result } = await withLoader(() => loadProductPage({ productIds: [productId] }));
    const product = result?.products[0];
    if (product) safeNavigate('kad-module-rushko-ProductBackupScreen', { product, previousScreen });
    else if (!ok) tellChangeFailed();
  }
  ask({
    header: <BackupSelectionHeader />,
    title: 'Backup Selections',
    message:
      'To avoid disappointment, choose a backup for each product in your basket. You can manage backups under My Shop when viewing a product or during checkout.',
    primary: [buttonText, chooseBackup],
    secondary: ["I'll Do This Later"],
  });
}
