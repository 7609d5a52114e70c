import { openExternalUrl, type ScreenProps, safeNavigate } from 'kad-engine';
import { settings } from 'kad-platform/settings';
import { Button, CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { mapPinLine } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { LineIcon } from '../../../icons/LineIcon';
import { serviceOptionId } from '../../../serviceOptions';
import { lookOf } from '../../../shop/slots/serviceOptionConfig';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { AddressTitle } from '../AddressPage';
import { useNoCoverage } from './useNoCoverage';

const { colors } = theme;
const Scooter = lookOf(serviceOptionId.SixtyMinute).icon;

export function NoCoverageScreen({ route }: ScreenProps<'kad-module-rushko-NoCoverageScreen'>) {
  const { storeContexts, hasGMS, orderGroupId, isOnboarding } = route.params;
  const { requestUpdate, isUpdateRequested, continueShopping } = useNoCoverage(route.params);
  const findAnother = () => safeNavigate('kad-module-rushko-FindAddressScreen', { hasGMS, orderGroupId, isOnboarding });

  if (isUpdateRequested) {
    return (
      <Page
        drawing={<Scooter size={50} color={colors.charcoalbase} />}
        title="we’ll update you when deliveries are available in your area"
      >
        <View style={styles.buttons}>
          <Button title="Enter a New Address" variant="primary" onPress={findAnother} />
          {storeContexts.length > 0 && (
            <Button title="Continue Shopping" variant="primary" outlined onPress={() => continueShopping()} />
          )}
        </View>
      </Page>
    );
  }
  return (
    <Page drawing={<LineIcon line={`${mapPinLine}M2 2l20 20`} size={50} />} title="we don’t have you covered,yet">
      <CustomText
        value="For now, tap “Update Me” and we’ll let you know when deliveries are available in your area."
        style={styles.text}
      />
      <View style={styles.buttons}>
        <Button title="Update Me" variant="primary" onPress={() => requestUpdate()} />
        <Button title="Enter a New Address" variant="primary" outlined onPress={findAnother} />
      </View>
      <View style={styles.webShop}>
        <CustomText value="Alternatively browse your store online at" style={styles.text} />
        <TouchableOpacity accessibilityRole="link" onPress={() => openExternalUrl(settings.webShop)}>
          <TouchRoom />
          <CustomText value={settings.webShop.split('/')[2]} style={[styles.text, styles.link]} />
        </TouchableOpacity>
      </View>
    </Page>
  );
}

function Page({ drawing, title, children }: { drawing: ReactNode; title: string; children: ReactNode }) {
  return (
    <ScreenContainer backgroundColour={colors.white} topColour={colors.white}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.drawing}>{drawing}</View>
        <View accessibilityLiveRegion="polite" style={styles.title}>
          <AddressTitle value={title} />
        </View>
        {children}
      </ScrollView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: 30 },
  drawing: { alignItems: 'center', marginBottom: 40 },
  title: { marginBottom: 10 },
  text: {
    alignSelf: 'center',
    maxWidth: 280,
    fontSize: 14,
    lineHeight: 18,
    color: colors.charcoalbase,
    textAlign: 'center',
  },
  buttons: { gap: 15, marginTop: 24 },
  webShop: { marginTop: 30, gap: 4 },
  link: { fontFamily: Fonts.OpenSansBold700, color: colors.brindleTeal, textDecorationLine: 'underline' },
});
