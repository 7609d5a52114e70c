import { CustomText, List, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { GenericModal, type GenericModalProps } from '../../ui/modals/GenericModal';
import { getCountriesForAreaCode } from './countries';

type Country = ReturnType<typeof getCountriesForAreaCode>[number];

interface CountryPickerModalProps extends Pick<GenericModalProps, 'visible' | 'onCloseButtonPress'> {
  onCountrySelected: (countryCode: string) => void;
}

export function CountryPickerModal({ onCountrySelected, ...sheet }: CountryPickerModalProps) {
  const { height } = useWindowDimensions();
  return (
    <GenericModal {...sheet} heading="Select a counrty">
      <View style={{ height: height * 0.7 }}>
        <List
          data={getCountriesForAreaCode()}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => <CountryListItem countryInfo={item} onCountrySelect={onCountrySelected} />}
        />
      </View>
    </GenericModal>
  );
}

interface CountryListItemProps {
  countryInfo: Country;
  onCountrySelect: (countryCode: string) => void;
}

function CountryListItem({ countryInfo: { key, title, iconComponent: flag }, onCountrySelect }: CountryListItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={() => onCountrySelect(key)}
      style={styles.row}
    >
      <CustomText value={flag} fontSize={18} />
      <CustomText value={title} fontSize={18} numberOfLines={1} style={styles.title} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 40, paddingHorizontal: theme.padding },
  title: { flex: 1 },
});
