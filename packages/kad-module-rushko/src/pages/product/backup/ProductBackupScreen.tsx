import type { ScreenProps } from 'kad-engine';
import { safeNavigate } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { AddToBasketJourney, AnalyticsEventTypes } from '../../../analytics/constants';
import { customerOfEvent } from '../../../analytics/identity';
import { openPDP } from '../../../shop/catalogue/openPDP';
import { getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { handleSearchEventTracking } from '../../../shop/catalogue/screenEvents';
import { ModalHeading } from '../../../ui/modals/ModalHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { SCREEN_WIDTH } from '../../../ui/screenSize';
import { SearchHeader } from '../../search/header/SearchHeader';
import { SearchHeaderTheme, SearchInputTheme } from '../../search/header/themes';
import { BackupSuggestions } from './BackupSuggestions';
import { FirstChoice } from './FirstChoice';
import { trackBackupEvent } from './trackBackupEvent';
import { useBackupSelection } from './useBackupSelection';
import { isLiveShopping, useSendBackupChoice } from './useSendBackupChoice';

const { colors } = theme;

/** Smaller where it would not fit on one line beside the arrow. */
const HEADING_SIZE = Math.min(28, Math.floor((SCREEN_WIDTH - 95) / 12));

export function ProductBackupScreen({ route, navigation }: ScreenProps<'kad-module-rushko-ProductBackupScreen'>) {
  // The search and the product page come back with what they found, and know nothing of the order being picked.
  const [opening] = useState(route.params);
  const { backupFromSearch, selectedWeightRange } = route.params;
  const params = { ...opening, backupFromSearch, selectedWeightRange };
  const { product, previousScreen, orderStoreContext } = params;
  const isLive = isLiveShopping(params);
  const selection = useBackupSelection(params);
  const send = useSendBackupChoice(params);
  const { selected } = selection;

  function openSearch() {
    // The field would get its focus back on return, and open the search again.
    Keyboard.dismiss();
    handleSearchEventTracking(AnalyticsEventTypes.SEARCH_BAR_TAP, { uuid: customerOfEvent().uuid });
    const originalProduct = { ...product, alternativeProduct: selection.currentChoice };
    safeNavigate('kad-module-rushko-BackupSearchScreen', { originalProduct, previousScreen, orderStoreContext });
  }

  function pressSuggestion(candidate: Product) {
    trackBackupEvent(AnalyticsEventTypes.BACKUP_RECOMMENDATIONS, product, {
      recommendedProductID: candidate.id,
      recommendedProductName: getProductDisplayName(candidate),
    });
    if (!isLive) return selection.toggle(candidate);
    const backup = selection.withWeight(candidate);
    if (backup) send(backup);
  }

  function shopTheBackup() {
    navigation.goBack();
    const previousJourney = AddToBasketJourney.BackupSearch;
    openPDP({ product: selected, previousScreen, isBackupSearch: false, previousJourney });
  }

  function reject() {
    trackBackupEvent(AnalyticsEventTypes.BACKUP_NONE, product);
    send();
  }

  return (
    <ScreenContainer
      backgroundColour={colors.white}
      topColour={colors.white}
      bottomInsetColour={colors.white}
      bottomColour="transparent"
      topSectionBorderRadius={30}
    >
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
        <View style={styles.firstChoice}>
          <ModalHeading
            heading="CHOOSE YOUR BACKUP"
            textSize={HEADING_SIZE}
            minheight={64}
            showBackArrowButton
            hideCloseButton
          />
          <FirstChoice product={product} />
          <SearchHeader
            headerTheme={SearchHeaderTheme.Light}
            searchInputTheme={SearchInputTheme.Light}
            hideBackArrow
            showBarcodeSearch={false}
            showNimbiButton={false}
            placeholder="Search for a backup product"
            searchInputMarginTop={3}
            onFocus={openSearch}
            onVoiceIconPressed={openSearch}
          />
        </View>
        <CustomText value="Suggested for you" accessibilityRole="header" style={styles.title} />
        <BackupSuggestions
          selection={selection}
          onPress={pressSuggestion}
          onSearch={openSearch}
          onReject={() => send()}
        />
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          variant="ecommerce"
          title="Confirm Change"
          testID="confirm-change-button"
          disabled={!selection.hasChanged}
          onPress={() => send(selected)}
        />
        {selected && !isLive ? (
          <Button
            variant="primary"
            negative
            title="Shop The Backup"
            testID="shop-backup-button"
            onPress={shopTheBackup}
          />
        ) : (
          <Button
            variant="primary"
            negative
            title="I Don't Want A Backup"
            testID="reject-backup-button"
            onPress={reject}
          />
        )}
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.skyLight },
  firstChoice: { backgroundColor: colors.white },
  title: {
    margin: theme.margin,
    marginBottom: 12,
    fontSize: 16,
    fontFamily: Fonts.OpenSansBold700,
    color: colors.charcoalDark,
  },
  buttons: { paddingTop: 12, paddingHorizontal: theme.margin, backgroundColor: colors.white },
});
