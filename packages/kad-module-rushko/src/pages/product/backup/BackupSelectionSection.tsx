import { safeNavigate, useLoad } from 'kad-engine';
import { CustomText, Fonts, Skeleton, SkeletonBlock, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { NoBackupIcon, ReplaceIcon } from '../../../icons/backupIcons';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { ProductImageListItem } from '../../../shop/catalogue/ProductImageList';
import { getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { SectionHeading } from '../SectionHeading';
import { trackBackupEvent } from './trackBackupEvent';

const { colors } = theme;
const HEADING = 'In case your 1st choice is out of stock';
const CHANGE = 'Change backup product';
const ROW_HEIGHT = 60;

/** The product page's row for the customer's backup. A read-only one shows only a chosen product. */
export function BackupSelectionSection({ product, isReadOnly }: { product: Product; isReadOnly: boolean }) {
  const choice = product.alternativeProduct;
  const backupId = choice?.dontReplace ? undefined : choice?.productId;
  const { data, isLoading } = useLoad(
    ['chosen backup', backupId],
    ({ signal }) => loadProductPage({ productIds: [backupId ?? ''], showAllDisplayVariants: true }, { signal }),
    { enabled: !!backupId },
  );
  const backup = data?.products[0];
  if (isReadOnly && !backup) return null;

  let picture = (
    <View style={styles.turned}>
      <ReplaceIcon size={35} color={colors.black80} />
    </View>
  );
  let text = 'Choose backup product';
  if (choice?.dontReplace) {
    picture = <NoBackupIcon size={26} />;
    text = "I don't want a backup";
  } else if (backupId) {
    picture = <ProductImageListItem product={backup} size={40} />;
    text = getProductDisplayName(backup) || (isLoading ? '' : CHANGE);
  }

  function choose() {
    trackBackupEvent(AnalyticsEventTypes.CHOOSE_BACKUP, product);
    safeNavigate('kad-module-rushko-ProductBackupScreen', { product, previousScreen: 'ProductDisplayScreen' });
  }

  return (
    <View style={styles.section}>
      <SectionHeading value={HEADING} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={text || CHANGE}
        testID="backup-selection-button"
        disabled={isReadOnly}
        onPress={choose}
        style={[styles.row, choice && styles.decided]}
      >
        {picture}
        <CustomText value={text} numberOfLines={2} style={styles.text} />
        {!isReadOnly && <ChevronRightIcon size={10} color={colors.charcoalbase} />}
      </TouchableOpacity>
    </View>
  );
}

/** Keeps the row's room while the customer's choice is read. */
export function BackupSelectionSkeleton() {
  return (
    <View style={styles.section}>
      <SectionHeading value={HEADING} />
      <Skeleton>
        <SkeletonBlock height={ROW_HEIGHT} />
      </Skeleton>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: theme.margin, marginTop: 24, marginBottom: 8 },
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: theme.padding,
    borderRadius: theme.borderRadius,
    borderWidth: 1,
    borderColor: colors.brindleLight,
    backgroundColor: colors.brindleLight,
  },
  decided: { borderColor: colors.skyBase, backgroundColor: colors.white },
  turned: { transform: [{ rotate: '90deg' }] },
  text: { flex: 1, fontSize: 14, fontFamily: Fonts.OpenSansBold700, color: colors.charcoalDark },
});
