/*
 * Lets the customer choose between the current position and typing an address, and passes the
 * flow's params on to either page. The outer component reads the route and picks the frame,
 * colours and heading; the inner one holds the content and can also be placed elsewhere without
 * that frame. Above the sheet, an emblem fills whatever height is left and adapts its size to it.
 */
import { Emblem, generateTestId, type ScreenProps, safeNavigate } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { basketLine, houseLine, mapPinLine, truckLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { routeOf, Screens } from '../constants';
import { CurvedPageContentContainer } from '../ui/CurvedPageContentContainer';
import { HeaderWithHeading } from '../ui/HeaderWithHeading';
import { PageContentContainer } from '../ui/PageContentContainer';
import { ScreenContainer } from '../ui/ScreenContainer';
import type { AddressFlowParams } from './screens';
import { useGmsSupport } from './useGmsSupport';

const { colors } = theme;

/** The first page of the way to a new address. */
export function ChooseLocation({ route }: ScreenProps<'kad-module-rushko-ChooseLocation'>) {
  // The route may come without params, and then counts as neither onboarding nor enriching an
  // address. In onboarding the header renders nothing and the page gets the straight container
  // instead of the curved one.
  const { isOnboarding = false, orderGroupId, isEnrichingAddress = false } = route.params ?? {};
  // The capital letter matters: JSX would take a lowercase name for a built-in element instead of
  // this variable.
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

/**
 * Depends on its params alone and not on the route, so another page can show it too.
 */
export function ChooseLocationComponent(params: AddressFlowParams) {
  const hasGMS = useGmsSupport();
  // Returns a handler instead of navigating, since it is called while rendering. The next page
  // gets hasGMS along with the params.
  const open = (screen: 'AddLocationScreen' | 'FindAddressScreen') => () =>
    safeNavigate(routeOf(screen), { ...params, hasGMS });
  // Without GMS support only the first button is disabled, so typing the address stays possible.
  return (
    <View style={styles.page}>
      <Backdrop />
      <View style={styles.sheet}>
        <CustomText
          value={'Choose your\ndelivery address'}
          accessibilityRole="header"
          headingLevel={1}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontSize={24}
          lineHeight={30}
          fontColor={colors.charcoalbase}
          textAlign="center"
          textTransform="uppercase"
        />
        <CustomText
          value="Your address allows for fast deliveries and relevant deals and prices in your area."
          fontSize={16}
          lineHeight={24}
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

/** The emblem with a margin around it. */
const FULL_PICTURE_HEIGHT = 168;

/** Takes the height that the sheet leaves; where that is little, the emblem shrinks. */
function Backdrop() {
  // Starts at full size until the layout is measured. A height of 84 gives 84 / 168 = 0.5, while
  // 300 is capped at 1, so the emblem never grows. It is positioned absolutely because a scaled
  // view keeps its unscaled size in the layout and would otherwise push against the backdrop.
  const [scale, setScale] = useState(1);
  return (
    <View
      style={styles.backdrop}
      onLayout={({ nativeEvent }) => setScale(Math.min(1, nativeEvent.layout.height / FULL_PICTURE_HEIGHT))}
    >
      <View style={{ position: 'absolute', transform: [{ scale }] }}>
        <Emblem drawing={mapPinLine} accents={[houseLine, truckLine, basketLine]} />
      </View>
    </View>
  );
}

/**
 * The backdrop takes the height left over by the sheet but no less than 56, which keeps the emblem
 * at a third of its size or more.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  backdrop: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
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
