import { safeNavigate, useSendOnce } from 'kad-engine';
import { Button, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { getSelectedWeightRange } from '../../../customer/cart/lineItems';
import type { Product } from '../../../shop/catalogue/product';
import { rejectBackup } from './productBackup';

interface BackupModeFooterProps {
  product: Product;
  originalProduct?: Product;
  previousScreen?: string;
  onClose: () => void;
}

/** Under the page of a product that is looked at as another one's backup. */
export function BackupModeFooter({ product, originalProduct, previousScreen, onClose }: BackupModeFooterProps) {
  const selectedWeightRange = getSelectedWeightRange(product);
  const { send: answer } = useSendOnce(async (_attempt, isChosen: boolean) => {
    onClose();
    if (!originalProduct) return true;
    if (isChosen) {
      const choice = { product: originalProduct, backupFromSearch: product, previousScreen, selectedWeightRange };
      safeNavigate('kad-module-rushko-ProductBackupScreen', choice);
    } else {
      await rejectBackup(originalProduct, previousScreen);
    }
    return true;
  });
  return (
    <View style={styles.footer}>
      <Button variant="ecommerce" title="Choose Backup" disabled={!selectedWeightRange} onPress={() => answer(true)} />
      <Button variant="primary" negative title="I Don't Want A Backup" onPress={() => answer(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: 12, paddingHorizontal: theme.margin },
});
