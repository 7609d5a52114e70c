import { type ScreenProps, safeNavigate } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { infoLine } from 'kad-ui-library/artwork';
import { useRef, useState } from 'react';
import { Platform, type ScrollView, StyleSheet, View } from 'react-native';
import { LineIcon } from '../../../icons/LineIcon';
import { BackButton } from '../../../ui/controls/BackButton';
import { StyledKeyboardContainer } from '../../../ui/StyledScreenContainer';
import { AddressPage } from '../AddressPage';
import { MapCentrePin } from '../map/MapCentrePin';
import { MapComponent } from '../map/MapComponent';
import { closeRegion, DEFAULT_POINT } from '../map/regions';
import { nextAddressDraft } from '../saveAddress';
import type { AddressFormParams } from '../screens';
import { DeliveryInfoModel } from './DeliveryInfoModel';
import { EnrichAddress } from './EnrichAddress';

const { colors } = theme;

export function EnrichYourAddressScreen({ route }: ScreenProps<'kad-module-rushko-EnrichYourAddressScreen'>) {
  const [ownDraft] = useState(nextAddressDraft);
  const params = { ...route.params, draft: route.params.draft ?? ownDraft };
  const { isAddingNewAddress, isEnrichingAddress, isOnboarding, hasGMS } = params;
  const isEditing = !isAddingNewAddress && !isEnrichingAddress;
  const [isInfoVisible, setIsInfoVisible] = useState(isEditing);
  const scrollViewRef = useRef<ScrollView>(null);
  return (
    // On an iPhone the page itself scrolls the field above the keyboard.
    <StyledKeyboardContainer behavior="padding" enabled={Platform.OS === 'android'}>
      <AddressPage
        heading={headingOf(params)}
        isOnboarding={isOnboarding}
        scrollViewRef={scrollViewRef}
        rightIcon={!isAddingNewAddress && <LineIcon line={infoLine} size={24} color={colors.white} />}
        rightIconLabel="About changing an address"
        onRightIconPressed={() => setIsInfoVisible(true)}
      >
        {hasGMS && <AddressMap {...params} canUpdatePin={!isEditing} />}
        <EnrichAddress {...params} scrollViewRef={scrollViewRef} />
      </AddressPage>
      <DeliveryInfoModel visible={isInfoVisible} onCloseButtonPressed={() => setIsInfoVisible(false)} />
    </StyledKeyboardContainer>
  );
}

function headingOf({ isAddingNewAddress, isEnrichingAddress }: AddressFormParams) {
  if (isAddingNewAddress) return 'Add a New Address';
  return isEnrichingAddress ? 'Review My Backups' : 'Saved Addresses';
}

function AddressMap(props: AddressFormParams & { canUpdatePin: boolean }) {
  const { address, draft, hasGMS, isEnrichingAddress, isOnboarding, orderGroupId, canUpdatePin } = props;
  const updatePin = () =>
    isEnrichingAddress
      ? safeNavigate('kad-module-rushko-ChooseLocation', { draft, isEnrichingAddress })
      : safeNavigate('kad-module-rushko-AddLocationScreen', { address, draft, hasGMS, isOnboarding, orderGroupId });
  return (
    <View style={styles.block}>
      <View aria-hidden style={styles.map}>
        <MapComponent region={closeRegion(address.coordinates ?? DEFAULT_POINT)} scrollEnabled={false} />
        <MapCentrePin />
      </View>
      {isOnboarding && (
        <View style={styles.back}>
          <BackButton />
        </View>
      )}
      {canUpdatePin && (
        <Button
          title="Update Pin"
          width={120}
          height={46}
          fontFamily={Fonts.OpenSansBold700}
          fontSize={14}
          titleColor={colors.greyLight}
          buttonColor={colors.white}
          borderWidth={1}
          borderColor={colors.skyDark}
          borderRadius={15}
          onPress={updatePin}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { height: 200, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 24 },
  // A finger on the map scrolls the page.
  map: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  back: { position: 'absolute', top: theme.margin, left: theme.margin },
});
