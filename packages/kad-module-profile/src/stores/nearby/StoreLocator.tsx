/*
 * Shows an address field with a row for each suggestion, and leads on to the stores around the
 * chosen point. Typed text goes to the address search, whose results come back as rows. Pressing a
 * row either asks for the phone's position or looks up the suggestion's place id, and in neither
 * case does the row navigate by itself. The effect that watches the address and location does
 * that, once for the lifetime of the mounted field.
 */
import type { AddressPredictionDescription } from 'kad-contracts/maps';
import { SearchAddress, safeNavigate, useAddressSearch, useLocation, useSendOnce } from 'kad-engine';
import {
  Fonts,
  ScreenBodyTitle,
  ScreenWrapper,
  TextInput,
  type TextInputHandle,
  TouchRoom,
  theme,
} from 'kad-ui-library';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ActiveLocation, DisabledLocation, LocationPin } from '../../icons/location';
import { SolidCloseIcon } from '../../icons/navigation';
import { NavItem } from '../../ui/NavItem';

const { colors } = theme;

export function StoreLocator() {
  return (
    <ScreenWrapper backgroundColor={colors.white}>
      <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <ScreenBodyTitle title="Stores & Leaflets" divider={false} marginLeft={11} />
        <SearchAddressInput />
      </ScrollView>
    </ScreenWrapper>
  );
}

function SearchAddressInput() {
  const { addressPredictionResults, textInputValue, getAddressPrediction } = useAddressSearch();
  const { address, location, hasPermission, getLocation, geoCode } = useLocation();
  const { send: locate, isSending: isLocating } = useSendOnce(getLocation);
  const [searchedId, setSearchedId] = useState<string>();
  const field = useRef<TextInputHandle>(null);
  // The empty text takes the same way as typed text, because the field shows the value held by the
  // address search and keeps none of its own here.
  const clear = () => {
    field.current?.focus();
    getAddressPrediction('');
  };

  // The address of the chosen point comes once more while this page closes; that must not start a second search.
  const hasChosen = useRef(false);
  // Both parts are needed: a location without an address waits until a later change runs this
  // again. The mark is a ref, so setting it causes no render and is in force at once.
  useEffect(() => {
    if (!location || !address || hasChosen.current) return;
    hasChosen.current = true;
    safeNavigate('module-profile-StoreAndLeaflets', { address, coordinates: location });
  }, [address, location]);

  // Gives the props in which rows differ. The entry for the current position is known by its
  // description and is handled first, so it never reaches the lookup by place id.
  const row = ({ description, place_id }: AddressPredictionDescription) => {
    if (description === SearchAddress.CurrentLocation) {
      const pin = hasPermission ? <ActiveLocation /> : <DisabledLocation />;
      return { icon: isLocating ? <Searching /> : pin, onPress: () => locate() };
    }
    // Without the first check, a suggestion that has no place id would equal the unset searchedId
    // and show the spinner while nothing is being searched.
    const icon = place_id && place_id === searchedId ? <Searching /> : <LocationPin fillColor={colors.charcoalbase} />;
    // Ends the spinner only while it still belongs to this row: if A is pressed and then B, the
    // end of A's lookup finds B's id and leaves it alone.
    const choose = async () => {
      if (!place_id) return;
      setSearchedId(place_id);
      await geoCode(place_id);
      setSearchedId((id) => (id === place_id ? undefined : id));
    };
    return { icon, isDividerShown: true, onPress: choose };
  };

  return (
    <View style={styles.search}>
      <TextInput
        ref={field}
        label="Address"
        width="100%"
        textAlign="left"
        autoCorrect={false}
        hideValidation
        textInputValue={textInputValue}
        handleOnChange={getAddressPrediction}
        leftComponent={
          <View style={styles.pin}>
            <LocationPin />
          </View>
        }
        rightComponent={
          textInputValue ? (
            <Pressable accessibilityRole="button" accessibilityLabel="Clear" onPress={clear} style={styles.clear}>
              <TouchRoom />
              <SolidCloseIcon fillColor={colors.charcoalDark} />
            </Pressable>
          ) : null
        }
      />
      {addressPredictionResults.map((result) => (
        <NavItem
          key={result.place_id ?? result.description}
          title={result.description}
          variant="classic"
          height={50}
          fontSize={14}
          fontFamily={Fonts.OpenSansRegular400}
          fontColor={colors.greyLight}
          {...row(result)}
        />
      ))}
    </View>
  );
}

const Searching = () => <ActivityIndicator color={colors.brindleTeal} aria-label="Searching" />;

const styles = StyleSheet.create({
  search: { paddingHorizontal: 16 },
  pin: { marginLeft: 12, marginRight: 8 },
  clear: { marginLeft: 8, marginRight: 12 },
});
