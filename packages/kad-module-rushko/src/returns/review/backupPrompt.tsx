import { ask, safeNavigate } from 'kad-engine';
import { loadProductPage } from '../../catalogue/filters/loadProductPage';
import { BackupSelectionHeader } from '../../icons/returnPictures';

/** For a customer who did not like the store's backup. `previousScreen` is where the choice of their own ends. */
export function showBackupPrompt(productId: string | undefined, previousScreen?: string, buttonText = 'Update Backup') {
  async function chooseBackup() {
    const product = productId && (await loadProductPage({ productIds: [productId] })).result?.products[0];
    if (product) safeNavigate('kad-module-rushko-ProductBackupScreen', { product, previousScreen });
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
