import { getCountryCallingCode } from 'libphonenumber-js/min';
import { type Ref, useImperativeHandle, useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SearchIcon } from '../icons/form';
import { Spacer } from '../Spacer';
import { KadModal } from '../sheet/KadModal';
import { ModalPresentationStyles } from '../sheet/ModalPresentationStyles';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { type Country, findCountries } from './countries';
import { TextInput } from './TextInput';

const { colors } = theme;

export interface ChooseCountryHandle {
  show: () => void;
  hide: () => void;
}

export interface ChooseCountryProps {
  ref?: Ref<ChooseCountryHandle>;
  onSelectCountry: (countryCode: string, callingCode: string) => void;
}

export function ChooseCountry({ ref, onSelectCountry }: ChooseCountryProps) {
  const [isShown, setIsShown] = useState(false);
  const [search, setSearch] = useState('');

  const hide = () => {
    setIsShown(false);
    setSearch('');
  };
  useImperativeHandle(ref, () => ({ show: () => setIsShown(true), hide }));

  const select = ({ code }: Country) => {
    onSelectCountry(code, `+${getCountryCallingCode(code)}`);
    hide();
  };

  return (
    <KadModal
      isModalVisible={isShown}
      title="Select a country"
      modalPresentationStyle={ModalPresentationStyles.FormSheet}
      disableDragDownToClose
      handleCloseButton={hide}
    >
      <View style={styles.countries}>
        <FlatList
          contentContainerStyle={{ paddingBottom: 120 }}
          data={findCountries(search)}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => <CountryRow country={item} onPress={() => select(item)} />}
          ListHeaderComponent={<SearchBox search={search} onSearch={setSearch} />}
          stickyHeaderIndices={[0]}
          getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: SEARCH_HEIGHT + ROW_HEIGHT * index, index })}
          initialNumToRender={20}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        />
      </View>
    </KadModal>
  );
}

function SearchBox({ search, onSearch }: { search: string; onSearch: (text: string) => void }) {
  return (
    <View accessibilityRole="search" accessibilityValue={{ text: search }} style={styles.searchBox}>
      <TextInput
        handleOnChange={onSearch}
        placeholder="Search"
        keyboardType="default"
        width="100%"
        paddingLeft={10}
        leftComponent={
          <View accessible={false} style={styles.searchIcon}>
            <SearchIcon size={40} color={colors.charcoalDark} />
          </View>
        }
      />
    </View>
  );
}

function CountryRow({ country, onPress }: { country: Country; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={country.title}
      onPress={onPress}
      style={styles.countryRow}
    >
      <CustomText value={country.flag} />
      <Spacer marginLeft={20} />
      <CustomText value={country.title} fontSize={18} numberOfLines={1} style={{ flexShrink: 1 }} />
    </TouchableOpacity>
  );
}

const ROW_HEIGHT = 44;
const SEARCH_HEIGHT = 92;

const styles = StyleSheet.create({
  countries: { flex: 1, backgroundColor: colors.white },
  searchBox: { paddingTop: 20, paddingHorizontal: 20, backgroundColor: colors.white },
  searchIcon: { paddingLeft: 5 },
  countryRow: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingHorizontal: 20 },
});
