import { Emblem, generateTestId, safeNavigate } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { basketLine, houseLine, mapPinLine, truckLine } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { routeOf, Screens } from '../constants';
import { CurvedPageContentContainer } from '../ui/CurvedPageContentContainer';
import { HeaderWithHeading } from '../ui/HeaderWithHeading';
import { PageContentContainer } from '../ui/PageContentContainer';
import { ScreenContainer } from '../ui/ScreenContainer';
import { useGmsSupport } from './useGmsSupport';

const { colors } = theme;

/** What the screens of the way to a new address hand on to one another. */
interface AddressFlowParams {
  /** The customer's first address: there is nothing yet to go back to. */
  isOnboarding?: boolean;
  /** Of the order whose address is being changed. */
  orderGroupId?: string;
  /** The address in use is being completed. */
  isEnrichingAddress?: boolean;
}

/** The first page of the way to a new address. */
export function ChooseLocation({ route }: { route: { params?: AddressFlowParams } }) {
  const { isOnboarding = false, orderGroupId, isEnrichingAddress = false } = route.params ?? {};
  const Page = isOnboarding ? PageContentContainer : CurvedPageContentContainer;
  const heading = isEnrichingAddress ? 'Add a New Address' : 'Saved Addresses';
  return (
    <ScreenContainer
      backgroundColour={colors.raDerizuMidnight}
      bottomColour={colors.coreWhite}
      topColour={isOnboarding ? colors.brindleTeal : colors.raDerizuMidnight}
      renderHeaderComponent={() => !isOnboarding && <HeaderWithHeading heading={heading} />}
    >
      <Page backgroundColour={colors.brindleTeal}>
        <ChooseLocationComponent {...{ isOnboarding, orderGroupId, isEnrichingAddress }} />
      </Page>
    </ScreenContainer>
  );
}

export function ChooseLocationComponent(params: AddressFlowParams) {
  const hasGMS = useGmsSupport();
  const open = (screen: Screens) => () => safeNavigate(routeOf(screen), { ...params, hasGMS });
  return (
    <View style={styles.page}>
      <View style={styles.backdrop}>
        <Emblem drawing={mapPinLine} company={[houseLine, truckLine, basketLine]} />
      </View>
      <View style={styles.sheet}>
        <CustomText
          value={'Choose your\ndelivery address'}
          accessibilityRole="header"
          fontFamily={Fonts.OpenSansExtraBold800}
          fontSize="24px"
          lineHeight="30px"
          fontColor={colors.charcoalbase}
          textAlign="center"
          textTransform="uppercase"
        />
        <CustomText
          value="Your address allows for fast deliveries and relevant deals and prices in your area."
          fontSize="16px"
          lineHeight="24px"
          fontColor={colors.greyLight}
          textAlign="center"
          style={styles.text}
        />
        <Button
          title="Use My Current Location"
          variant="primary"
          width="100%"
          disabled={!hasGMS}
          testID={generateTestId('use-current-location')}
          onPress={open(Screens.AddLocationScreen)}
        />
        <Button
          title="Let Me Enter My Address"
          variant="primary"
          outlined
          width="100%"
          testID={generateTestId('enter-address')}
          onPress={open(Screens.FindAddressScreen)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  backdrop: { flex: 1, minHeight: 240, alignItems: 'center', justifyContent: 'center' },
  sheet: {
    gap: 12,
    paddingHorizontal: 24,
    paddingVertical: 32,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.coreWhite,
  },
  text: { marginBottom: 12 },
});
