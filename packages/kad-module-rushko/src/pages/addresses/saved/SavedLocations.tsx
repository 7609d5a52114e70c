import { type ScreenProps, safeNavigate } from 'kad-engine';
import { Button, CustomText, Fonts, ScreenWrapper, ScrollViewWithFooter, theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';
import { goBackOrHome, resetToHome } from '../../../navigation/resets';
import { useDelivery } from '../../../store';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { EmptyScreenPlaceholder } from '../../../ui/EmptyScreenPlaceholder';
import { DeletedAddressModal } from './DeletedAddressModal';
import { SavedLocationLineItem } from './SavedLocationLineItem';
import { useSavedLocations } from './useSavedLocations';

const { colors } = theme;

export function SavedLocations(props: ScreenProps<'kad-module-rushko-SavedLocations'>) {
  const { route, navigation } = props;
  const { allowAddressChange, orderGroupId, showDeletePopup, deletedAddressName } = route.params ?? {};
  const { deliveryAddress: addressInUse, isDeleted } = useDelivery(({ deliveryAddress }) => deliveryAddress);
  const isChoosing = allowAddressChange || !!orderGroupId;
  const { addresses, selectedId, couldNotLoad, isReloading, reload, select } = useSavedLocations(props);

  const footer = (
    <>
      {couldNotLoad && <Button title="Retry" variant="primary" outlined onPress={reload} />}
      <Button
        title="Add a new address"
        variant="primary"
        onPress={() => safeNavigate('kad-module-rushko-ChooseLocation', { orderGroupId })}
      />
      {allowAddressChange && (
        <Button
          title="Cancel"
          variant="primary"
          negative
          onPress={orderGroupId ? resetToHome : () => goBackOrHome(navigation)}
        />
      )}
    </>
  );

  return (
    <ScreenWrapper>
      <ScrollViewWithFooter
        footer={footer}
        footerStyle={styles.footer}
        contentContainerStyle={couldNotLoad ? styles.screen : styles.list}
      >
        {couldNotLoad ? (
          <EmptyScreenPlaceholder
            headingText="SAVED ADDRESSES"
            bodyText="Your addresses could not be loaded. Please try again later"
          />
        ) : (
          <>
            <CustomText
              value={allowAddressChange ? 'choose an address' : 'saved addresses'}
              accessibilityRole="header"
              style={styles.title}
            />
            <HorizontalLineDivider marginBottom={4} />
            {addresses.map((address) => (
              <SavedLocationLineItem
                key={address.identifier}
                address={address}
                isSelected={address.identifier === selectedId}
                onPress={() => select(address)}
              />
            ))}
          </>
        )}
      </ScrollViewWithFooter>
      {isDeleted && (showDeletePopup || !isChoosing) && (
        <DeletedAddressModal
          deletedAddressName={deletedAddressName ?? addressInUse?.name}
          address={addresses.find(({ identifier }) => identifier !== selectedId)}
          isReloading={isReloading}
          onChooseAnother={() =>
            safeNavigate('kad-module-rushko-SavedLocations', {
              allowAddressChange: true,
              previousPageName: 'Saved Addresses',
            })
          }
        />
      )}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  list: { gap: 12, padding: theme.margin },
  title: {
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 32,
    lineHeight: 38,
    color: colors.charcoalbase,
    textTransform: 'uppercase',
  },
  footer: { gap: 8, padding: theme.margin },
});
