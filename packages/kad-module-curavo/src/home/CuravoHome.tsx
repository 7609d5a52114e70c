/*
 * Shows the pharmacy's home: quick links above a merchandised shop page, with script tracking laid
 * over it. The page's parts come from another package through the registry, looked up once when
 * this module loads. If one of them or the page itself is absent, the quick links stand alone.
 * Each time the screen gains focus, it also sets the shop's banner to the pharmacy's.
 */
import { useFocusEffect } from '@react-navigation/native';
import { getComponentFromRegistry, getMethodFromRegistry, safeNavigate } from 'kad-engine';
import { QuickLink, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MerchandisedScreenBanner } from '../constants';
import { deliveryActions } from '../delivery';
import { MyProfilesPicture, MyScriptsPicture, NewScriptPicture } from '../icons/pictures';
import { ScriptTrackingBars } from '../tracking/ScriptTrackingBars';

const { colors } = theme;

// This file loads with its screen, by when the delivery package has registered all four.
const ScreenContainer = getComponentFromRegistry('kad-module-rushko-ScreenContainer');
const CuravoHeader = getComponentFromRegistry('kad-module-rushko-CuravoHeader');
const AppScreenView = getComponentFromRegistry('kad-module-rushko-AppScreenView');
const usePagesScreen = getMethodFromRegistry('kad-module-rushko-usePagesScreen') ?? (() => undefined);

/** A merchandised page of the shop, in the pharmacy's colours. */
export function CuravoHome() {
  const page = usePagesScreen({ banner: MerchandisedScreenBanner.Curavo });
  // `useFocusEffect` runs again when its callback changes. This one is declared outside the
  // component, so it keeps its identity and runs once per focus, not on each render.
  useFocusEffect(showPharmacyBanner);

  // All or nothing: with, say, only the header unregistered, the shop page is left out too. `page`
  // is also undefined when the hook itself is not registered.
  if (!ScreenContainer || !CuravoHeader || !AppScreenView || !page) {
    return (
      <SafeAreaView style={styles.linksAlone}>
        <CuravoHomeQuickLinks />
      </SafeAreaView>
    );
  }
  return (
    <ScreenContainer screenShowsAppBottomNav backgroundColour={colors.curavoTeal}>
      <CuravoHeader />
      <View style={styles.page}>
        <AppScreenView
          {...page}
          header={<CuravoHomeQuickLinks />}
          stickyOverlay={<ScriptTrackingBars />}
          previousPageName="Curavo"
        />
      </View>
    </ScreenContainer>
  );
}

/** Search and product lists follow the banner. The shop's own home sets it back. */
function showPharmacyBanner() {
  // Without `AppScreenView` there is no shop page to follow the banner, and the delivery actions
  // are left alone.
  if (AppScreenView) deliveryActions().catalogue.updateMerchandisedScreenBanner(MerchandisedScreenBanner.Curavo);
}

const openMyScripts = () => safeNavigate('module-curavo-My Scripts');

function CuravoHomeQuickLinks() {
  return (
    <View style={styles.quickLinks}>
      <QuickLink
        testID="new-script"
        title="Add New Script"
        drawing={<NewScriptPicture size={46} />}
        textColor={colors.charcoalDark}
        onPress={openMyScripts}
      />
      <QuickLink
        testID="my-scripts"
        title="My Scripts"
        drawing={<MyScriptsPicture size={46} />}
        onPress={openMyScripts}
      />
      <QuickLink
        testID="my-profiles"
        title="My Curavo Profiles"
        drawing={<MyProfilesPicture size={46} />}
        onPress={() => safeNavigate('module-curavo-My Curavo Profiles')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.skyLight },
  linksAlone: { flex: 1, paddingTop: theme.padding, backgroundColor: colors.skyLight },
  quickLinks: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    gap: 20,
    minHeight: 110,
    marginBottom: theme.margin,
    paddingHorizontal: theme.padding,
  },
});
