/*
 * Lists the basket's products with their backup decisions and leads on to the next step. One hook
 * supplies the entries, a second takes them and handles Continue along with the payments popup,
 * and a helper turns them into rows with a sub-header among them. Tapping a row's control opens
 * the backup screen for that product, with price and service option taken from the cart. The
 * header keeps its own state for the explanation popup.
 */
import { useNavigation } from '@react-navigation/native';
import { CouldNotLoad, generateTestId, MessagePage, safeNavigate } from 'kad-engine';
import { Button, CustomText, Fonts, HeaderBar, List, TouchRoom, theme } from 'kad-ui-library';
import { basketLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InfoRingIcon } from '../../../icons/basketIcons';
import { goBackOrHome } from '../../../navigation/resets';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryState } from '../../../store';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { SimplifiedPaymentsPopup } from '../pop-ups/SimplifiedPaymentsPopup';
import { BackupSelectionItem } from './BackupSelectionItem';
import { buildReviewList, SUB_HEADER } from './reviewEntries';
import { useContinueToSummary } from './useContinueToSummary';
import { useReviewEntries } from './useReviewEntries';

const { colors } = theme;

/** Between the Basket and the Order Summary: what happens to each product if it is sold out. */
export function ReviewMyBackups() {
  // The container's own bottom inset is switched off, so the footer adds this one to its padding.
  // That way its white background reaches the edge of the screen.
  const { bottom } = useSafeAreaInsets();
  // `entries` is undefined until they have loaded. The empty message is tied to it, so "No backups
  // needed" cannot flash up during loading.
  const { entries, hasFailed, reload } = useReviewEntries();
  // Gets the raw entries and not the rows, so it can tell a list that is still loading from an
  // empty one. Continue stays on the screen in both cases, and after a failed load too.
  const { proceed, showsPaymentsPopup, acknowledgePaymentsPopup } = useContinueToSummary(entries);
  // Rows are entries mixed with the `SUB_HEADER` marker, and the list's item type keeps the
  // different layouts apart. A divider is drawn only when the next row is an object: in A, B,
  // marker, C only A gets one, as B is followed by the marker and C by nothing. This needs the
  // marker to be something other than an object.
  const rows = buildReviewList(entries ?? []);

  return (
    <ScreenContainer backgroundColour={colors.white} topColour={colors.white} disableBottomSafeAreaInset>
      <Header />
      {hasFailed ? (
        <CouldNotLoad onRetry={reload} />
      ) : (
        <List
          data={rows}
          getItemType={(row) => (row === SUB_HEADER ? row : row.componentType)}
          ListHeaderComponent={
            <CustomText
              value="A backup is the next best thing to your first choice product delivered if a product is out of stock. We remember your choices for future orders."
              style={styles.introduction}
            />
          }
          ListEmptyComponent={entries && <NothingToReview />}
          renderItem={({ item, index }) =>
            item === SUB_HEADER ? (
              <View style={styles.subHeader}>
                <CustomText
                  value="Products where you've made a backup decision"
                  accessibilityRole="header"
                  style={styles.subHeading}
                />
              </View>
            ) : (
              <BackupSelectionItem
                product={item}
                componentType={item.componentType}
                backupProduct={item.backupProduct}
                getProductBackups={openBackupChoice}
                showDivider={typeof rows[index + 1] === 'object'}
              />
            )
          }
        />
      )}
      <View style={[styles.footer, { paddingBottom: theme.padding + bottom }]}>
        <Button variant="ecommerce" title="Continue" onPress={() => proceed()} />
      </View>
      <SimplifiedPaymentsPopup visible={showsPaymentsPopup} onPress={acknowledgePaymentsPopup} />
    </ScreenContainer>
  );
}

/** Medicine on a script, for example, is never replaced. */
const NothingToReview = () => (
  <MessagePage drawing={basketLine} title="No backups needed" text="Nothing in this basket takes a backup." />
);

/**
 * Stands outside the component, so the rows get the same function at each render.
 */
function openBackupChoice(product: Product) {
  // Looked up at the tap, so the cart is current. The first line with this product counts, should
  // there be more than one.
  const line = deliveryState().cart.cartLineItems.find(({ productId }) => productId === product.id);
  // The line's price is turned into whole units on a copy, so 3000 with a factor of 100 becomes
  // 30. Without a line, or with a factor of zero, the product goes along unchanged, which also
  // avoids a division by zero. The service option is undefined if the line is gone.
  safeNavigate('kad-module-rushko-ProductBackupScreen', {
    product: line?.priceFactor ? { ...product, price: line.price / line.priceFactor } : product,
    previousScreen: 'ReviewMyBackups',
    currentServiceOption: line?.serviceOptionId,
  });
}

function Header() {
  const navigation = useNavigation();
  // Kept here and not in the page, so that opening the explanation does not render the list again.
  // Both the button and the popup's own request to close must reset it, or the popup would stay
  // open.
  const [isExplaining, setIsExplaining] = useState(false);
  return (
    <View style={styles.header}>
      <HeaderBar
        onBack={() => goBackOrHome(navigation)}
        backLabel="Go back"
        backTestID={generateTestId('review-my-backups-back-button')}
        arrowColor={colors.charcoalbase}
      />
      <View style={styles.titleRow}>
        <CustomText value="Review My Backups" accessibilityRole="header" headingLevel={1} style={styles.title} />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="How do backup products work?"
          testID={generateTestId('review-my-backups-info-button')}
          onPress={() => setIsExplaining(true)}
        >
          <TouchRoom />
          <InfoRingIcon size={24} />
        </TouchableOpacity>
      </View>
      <GenericPopup
        visible={isExplaining}
        heading="How do backup products work?"
        body="A backup is the next best thing to be delivered when your first choice product is sold out. We remember your choices for future orders. If you do not pick a backup, we'll choose on your behalf."
        primaryButtonText="Got it"
        primaryButtonOnSelected={() => setIsExplaining(false)}
        onRequestClose={() => setIsExplaining(false)}
      />
    </View>
  );
}

/**
 * The footer's shadow has a negative offset, so it falls upwards on to the list that scrolls above
 * it.
 */
const styles = StyleSheet.create({
  header: { paddingBottom: 8 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: theme.margin },
  title: {
    flex: 1,
    fontSize: 28,
    lineHeight: 34,
    fontFamily: Fonts.OpenSansExtraBold800,
    color: colors.charcoalDark,
    textTransform: 'uppercase',
  },
  introduction: {
    marginHorizontal: theme.margin,
    marginBottom: 8,
    fontSize: 16,
    fontFamily: Fonts.OpenSansRegular400,
    color: colors.greyLighter,
  },
  subHeader: {
    marginHorizontal: theme.margin,
    marginVertical: 8,
    padding: 12,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.skyLighter,
  },
  subHeading: { fontSize: 14, fontFamily: Fonts.OpenSansBold700, color: colors.greyLight },
  footer: {
    padding: theme.padding,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.1)',
  },
});
