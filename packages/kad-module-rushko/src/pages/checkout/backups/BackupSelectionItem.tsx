/*
 * Shows one product of the backup review together with the decision made for it. The component
 * type picks the layout: an unconfirmed product gets a button beside its name, while a decided one
 * gets a second line with its backup, or the refusal of one, and a chevron. Button and chevron
 * both hand the product to the caller's callback, so nothing is changed here. A chosen backup is
 * drawn from the given product when there is one and is otherwise loaded by its id.
 */
import { generateTestId, handleApiSuccess, useLoad } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BackupStatus } from '../../../customer/cart/constants';
import { ReplaceIcon } from '../../../icons/backupIcons';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { isAlternativeProductAvailable } from '../../../shop/catalogue/backupChoice';
import { ProductImageListItem } from '../../../shop/catalogue/ProductImageList';
import { getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { fetchBackupById } from '../../product/backup/productBackup';
import { BackupComponentType } from './reviewEntries';

const { colors } = theme;

interface BackupSelectionItemProps {
  product: Product;
  /**
   * Decides the layout alone; the product's own backup fields are not consulted for it.
   */
  componentType: BackupComponentType;
  /** Without it a chosen backup is fetched. */
  backupProduct?: Product;
  /** Opens the choice of a backup. */
  getProductBackups: (product: Product) => void;
  showDivider?: boolean;
}

export function BackupSelectionItem(props: BackupSelectionItemProps) {
  const { product, componentType, backupProduct, getProductBackups, showDivider } = props;
  // Shared by both layouts. Its style has `flex: 1`, which shares out width only inside a row, so
  // each layout puts it in one.
  const name = <CustomText value={getProductDisplayName(product)} style={styles.name} />;
  return (
    <View>
      {componentType === BackupComponentType.Unconfirmed ? (
        <View style={[styles.line, styles.undecided]}>
          <ProductImageListItem product={product} size={54} />
          <View style={[styles.line, styles.nameAndChoice]}>
            <View style={styles.nameBesideChoice}>{name}</View>
            <ChooseButton status={statusOf(product, backupProduct)} onPress={() => getProductBackups(product)} />
          </View>
        </View>
      ) : (
        <View style={styles.decided}>
          <View style={styles.line}>
            <ProductImageListItem product={product} size={36} />
            {name}
          </View>
          <View style={styles.line}>
            {componentType === BackupComponentType.WithBackup ? (
              <ChosenBackup backupId={product.alternativeProduct?.productId} known={backupProduct} />
            ) : (
              <NoBackup />
            )}
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="Change backup selection"
              testID={generateTestId(`backup-selection-item-${product.id}-chevron`)}
              onPress={() => getProductBackups(product)}
              style={styles.chevron}
            >
              <ChevronRightIcon size={16} color={colors.charcoalbase} />
            </TouchableOpacity>
          </View>
        </View>
      )}
      {showDivider && <HorizontalLineDivider height={1.5} color={colors.skyLighter} marginLeft={16} marginRight={16} />}
    </View>
  );
}

/**
 * A backup, given or available, comes before `dontReplace`. A product with that flag and no
 * available alternative gives `NoBackup`; without the flag it gives `NoBackupSelected`, even if it
 * names an alternative that is not available.
 */
function statusOf(product: Product, backupProduct?: Product): BackupStatus {
  if (backupProduct || isAlternativeProductAvailable(product)) return BackupStatus.BackupSelected;
  return product.alternativeProduct?.dontReplace ? BackupStatus.NoBackup : BackupStatus.NoBackupSelected;
}

/**
 * The status doubles as the visible title, so its values are texts for the customer. Only the
 * undecided state is filled with colour and has no border; the other two are white with an
 * outline.
 */
function ChooseButton({ status, onPress }: { status: BackupStatus; onPress: () => void }) {
  const isFilled = status === BackupStatus.NoBackupSelected;
  return (
    <Button
      title={status}
      accessibilityLabel="Choose backup selection"
      width={140}
      height={40}
      fontSize={14}
      fontFamily={Fonts.OpenSansBold700}
      borderRadius={theme.borderRadius}
      borderWidth={isFilled ? 0 : 1}
      borderColor={colors.black80}
      buttonColor={isFilled ? colors.brindleTeal : colors.white}
      titleColor={isFilled ? colors.white : colors.greyLight}
      style={styles.choose}
      onPress={onPress}
    />
  );
}

function NoBackup() {
  return (
    <>
      <View style={styles.noBackup}>
        <ReplaceIcon color={colors.greyLighter} hasBorder />
      </View>
      <CustomText value="I don’t want a backup" style={styles.decision} />
    </>
  );
}

/**
 * While a fetch is under way `backup` is undefined, and both the picture and the name are asked to
 * draw that. They must go on accepting a missing product.
 */
function ChosenBackup({ backupId, known }: { backupId?: string; known?: Product }) {
  // The hook runs on every render, as hooks must, and `enabled` holds the request back when the
  // product is known. The id is part of the key, so another choice of backup loads its own
  // product.
  const { data } = useLoad(['backup', backupId], async () => handleApiSuccess(await fetchBackupById(backupId)), {
    enabled: !known,
  });
  const backup = known ?? data;
  return (
    <>
      <View style={styles.backupPicture}>
        <ProductImageListItem product={backup} size={48} />
        <View style={styles.replaces}>
          <ReplaceIcon color={colors.white} colorSecondary={colors.brindleTeal} hasBackgroundColor />
        </View>
      </View>
      <CustomText value={getProductDisplayName(backup)} style={styles.decision} />
    </>
  );
}

/**
 * Some sizes depend on each other. The name's basis of 130, the button's width of 140 and its
 * margin of 8 make 278, and a narrower row wraps. The picture of 48 starts 44 from the left, so
 * with the replace icon at 28 the two overlap once the icon is wider than 16. The chevron's box of
 * 48 gives its icon of 16 a larger area to touch.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  undecided: { margin: theme.margin },
  // On a small phone the button goes under the name.
  nameAndChoice: { flex: 1, flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 8 },
  nameBesideChoice: { flexGrow: 1, flexBasis: 130, flexDirection: 'row' },
  decided: { gap: 4, margin: theme.margin, marginTop: 8 },
  name: { flex: 1, fontSize: 14, fontFamily: Fonts.OpenSansRegular400, color: colors.greyLight },
  choose: { marginLeft: 8 },
  decision: { flex: 1, fontSize: 16, fontFamily: Fonts.OpenSansBold700, color: colors.greyLight },
  noBackup: { padding: 12, marginLeft: theme.margin, marginRight: 8 },
  backupPicture: { width: 100, height: 48, marginTop: 8, paddingLeft: 44 },
  replaces: { position: 'absolute', left: 28, top: 12 },
  chevron: { width: 48, height: 48, alignItems: 'flex-end', justifyContent: 'center' },
});
