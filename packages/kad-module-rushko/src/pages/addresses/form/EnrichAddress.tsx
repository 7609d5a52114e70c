import { Button, CustomText, Fonts, TextInput, theme } from 'kad-ui-library';
import { type RefObject, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CustomTextInput } from '../../../ui/controls/CustomTextInput';
import { withKeyboardDismiss } from '../../../ui/keyboard';
import { AddressTitle } from '../AddressPage';
import { AddressStaticBar } from '../AddressStaticBar';
import type { AddressFormParams } from '../screens';
import {
  type AddressFields,
  areFieldsComplete,
  buildAddress,
  deliveryLocationTypes,
  fieldsForType,
  fieldsOf,
  type SavedLocations,
} from './addressForm';
import { DeliveryAddressTypeItemSingle, DeliveryAddressTypeList } from './DeliveryAddressTypeList';
import { useAddressActions } from './useAddressActions';

const { colors } = theme;

interface EnrichAddressProps extends AddressFormParams {
  draft: number;
  scrollViewRef: RefObject<ScrollView | null>;
}

/** The details that a pin cannot give: of a new address, of the incomplete one in use, or of a saved one. */
export function EnrichAddress({ scrollViewRef, ...params }: EnrichAddressProps) {
  const { address, isAddingNewAddress, isEnrichingAddress, isOnboarding, userAddresses } = params;
  const isEditing = !isAddingNewAddress && !isEnrichingAddress;
  const { control, setValue } = useForm({ defaultValues: fieldsOf(address) });
  const fields = useWatch({ control }) as AddressFields;
  const [isUntouched, setIsUntouched] = useState(!isAddingNewAddress);
  const { save, skip, remove, isRemoving } = useAddressActions(params);
  const { unitNumberLabel, complexNameLabel } = deliveryLocationTypes[fields.type];
  // An address whose details were put off has a number already, yet may still lack the building that its type needs.
  const lacksBuilding = !!isEnrichingAddress && !!complexNameLabel && !address.complexName;
  const isUnitEditable = !address.unitNumber || lacksBuilding;

  const inputFor = (field: Exclude<keyof AddressFields, 'type'>) => ({
    ...INPUT_LOOK,
    textInputValue: fields[field],
    handleOnChange: (text: string) => {
      setValue(field, text);
      setIsUntouched(false);
    },
  });

  const chooseType = (type: SavedLocations) => {
    const { name, unitNumber } = fieldsForType(type, address, fields.name);
    setValue('type', type);
    setValue('name', name);
    setValue('unitNumber', unitNumber);
  };

  return (
    <View style={styles.form}>
      <AddressTitle value="Address Information" fontSize={28} />
      <CustomText
        value="Should you wish to change the delivery location for this address, tap the Add a New Address option below."
        style={styles.note}
      />
      <AddressStaticBar address={address} />
      {!isEditing && <DeliveryAddressTypeList selectedLocationType={fields.type} onChangeLocationType={chooseType} />}
      <View style={styles.nameRow}>
        {isEditing && <DeliveryAddressTypeItemSingle type={fields.type} />}
        <View style={styles.name}>
          <TextInput {...inputFor('name')} label="Address Name" />
        </View>
      </View>
      <TextInput {...inputFor('unitNumber')} label={unitNumberLabel} isEditable={isUnitEditable} />
      {complexNameLabel && (
        <TextInput {...inputFor('complexName')} label={complexNameLabel} isEditable={isUnitEditable} />
      )}
      <TextInput {...inputFor('street')} label="Street Name" isEditable={!address.type || !!isEnrichingAddress} />
      <CustomTextInput
        {...inputFor('instructions')}
        label="Address Instructions"
        multiline
        height={120}
        scrollViewRef={scrollViewRef}
      />
      <View style={styles.actions}>
        <Button
          title="Save Delivery Address"
          variant="primary"
          disabled={isUntouched || !areFieldsComplete(fields)}
          onPress={withKeyboardDismiss(() => save(buildAddress(address, fields)))}
        />
        {isEditing && (
          <Button
            title="Remove Address"
            variant="primary"
            outlined
            disabled={isRemoving || (userAddresses?.length ?? 0) < 2}
            onPress={() => remove()}
          />
        )}
        {isOnboarding && (
          <Button
            title="I’ll do this later"
            variant="link"
            paddingVertical={12}
            onPress={() => skip(buildAddress(address, fields))}
          />
        )}
      </View>
    </View>
  );
}

const INPUT_LOOK = {
  width: '100%',
  textAlign: 'left',
  paddingLeft: 16,
  keyboardType: 'default',
  fontFamily: Fonts.OpenSansSemiBold600,
} as const;

const styles = StyleSheet.create({
  form: { paddingHorizontal: theme.margin, paddingVertical: 24 },
  note: { marginTop: 8, fontSize: 12, lineHeight: 18, color: colors.greyLight, textAlign: 'center' },
  nameRow: { flexDirection: 'row', gap: 8 },
  name: { flex: 1 },
  actions: { gap: 12, marginTop: 24 },
});
