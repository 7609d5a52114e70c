/*
 * Offers two ways to a new address: the map at the current position, or a search by text. Both
 * screens get the same flow params, completed at the moment of the press with a draft number and
 * the answer about Google services. The map behind the sheet is decoration and takes no touches.
 */
import { generateTestId, type ScreenProps, safeNavigate } from 'kad-engine';
import { Button, CustomText, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { AddressPage, AddressTitle } from '../AddressPage';
import { AddressPinIcon } from '../icons';
import { MapComponent } from '../map/MapComponent';
import { OVERVIEW_REGION } from '../map/regions';
import { useGmsSupport } from '../map/useGmsSupport';
import { nextAddressDraft } from '../saveAddress';
import type { AddressFlowParams } from '../screens';

const { colors } = theme;

/** The first page of the way to a new address. */
export function ChooseLocation({ route }: ScreenProps<'kad-module-rushko-ChooseLocation'>) {
  // The screen can be opened without params. `draft` gets no default here, so that its absence is
  // still visible when a button is pressed.
  const { isOnboarding = false, orderGroupId, isEnrichingAddress = false, draft } = route.params ?? {};
  const heading = isEnrichingAddress ? 'Add a New Address' : 'Saved Addresses';
  return (
    <AddressPage heading={heading} isOnboarding={isOnboarding} backgroundColour={colors.brindleTeal}>
      <ChooseLocationComponent {...{ isOnboarding, orderGroupId, isEnrichingAddress, draft }} />
    </AddressPage>
  );
}

function ChooseLocationComponent(params: AddressFlowParams) {
  // Starts as true, so the map and the first button are there at once. If the answer is no, the
  // map goes and that button is disabled, but entering an address by hand still works.
  const hasGMS = useGmsSupport();
  // A function, so that a draft number is taken on a press and not on each render. A draft from
  // the params is kept, even 0; without one, each press asks for a new number. `hasGMS` is read at
  // the latest render, so an answer that came in after opening is passed on.
  const flow = () => ({ ...params, draft: params.draft ?? nextAddressDraft(), hasGMS });
  return (
    <View style={styles.page}>
      <Backdrop hasGMS={hasGMS} />
      <View style={styles.sheet}>
        <AddressTitle value={'Choose your\ndelivery address'} />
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
          onPress={() => safeNavigate('kad-module-rushko-AddLocationScreen', flow())}
        />
        <Button
          title="Let Me Enter My Address"
          variant="primary"
          outlined
          width="100%"
          testID={generateTestId('enter-address')}
          onPress={() => safeNavigate('kad-module-rushko-FindAddressScreen', flow())}
        />
      </View>
    </View>
  );
}

/** Takes the height that the sheet leaves. */
function Backdrop({ hasGMS }: { hasGMS: boolean }) {
  // The order is the layering: the map, the tint over it, then the pin, which the tint would
  // otherwise colour.
  return (
    <View aria-hidden style={styles.backdrop}>
      {hasGMS && <MapComponent region={OVERVIEW_REGION} scrollEnabled={false} />}
      <View style={[StyleSheet.absoluteFill, styles.tint]} />
      <View style={styles.pin}>
        <AddressPinIcon size={80} color={colors.white} />
      </View>
    </View>
  );
}

/**
 * The three values of 30 in the backdrop and the sheet's corners belong together. The margin draws
 * the backdrop under the sheet, and the padding keeps the pin centred in the part that stays
 * visible. Of the least height of 130, 100 remains in sight, enough for the pin of 80.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  // It goes on under the sheet's rounded corners.
  backdrop: {
    flex: 1,
    minHeight: 130,
    marginBottom: -30,
    paddingBottom: 30,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  tint: { opacity: 0.3, backgroundColor: colors.brindleTeal },
  pin: { borderRadius: 40, backgroundColor: colors.brindleTeal },
  sheet: {
    gap: 12,
    paddingHorizontal: 24,
    paddingVertical: 32,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.white,
  },
  text: { marginBottom: 12 },
});
