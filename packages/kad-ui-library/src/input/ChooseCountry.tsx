import { getCountryCallingCode } from 'libphonenumber-js/min';
import { type Ref, useImperativeHandle, useState } from 'react';
import { FlatList, TouchableOpacity, View } from 'react-native';
import styled from 'styled-components/native';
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
      <StyledCountries>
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
      </StyledCountries>
    </KadModal>
  );
}

function SearchBox({ search, onSearch }: { search: string; onSearch: (text: string) => void }) {
  return (
    <StyledSearchBox accessibilityRole="search" accessibilityValue={{ text: search }}>
      <TextInput
        handleOnChange={onSearch}
        placeholder="Search"
        keyboardType="default"
        width="100%"
        paddingLeft="10px"
        leftComponent={
          <StyledSearchIcon accessible={false}>
            <SearchIcon size={40} color={colors.charcoalBaseBlack} />
          </StyledSearchIcon>
        }
      />
    </StyledSearchBox>
  );
}

function CountryRow({ country, onPress }: { country: Country; onPress: () => void }) {
  return (
    <StyledCountryRow accessibilityRole="button" accessibilityLabel={country.title} onPress={onPress}>
      <CustomText value={country.flag} />
      <Spacer marginLeft="20px" />
      <CustomText value={country.title} fontSize="18px" numberOfLines={1} style={{ flexShrink: 1 }} />
    </StyledCountryRow>
  );
}

const ROW_HEIGHT = 44;
const SEARCH_HEIGHT = 92;

const StyledCountries = styled(View)`
  flex: 1;
  background-color: ${colors.white};
`;

const StyledSearchBox = styled(View)`
  padding: 20px 20px 0;
  background-color: ${colors.white};
`;

const StyledSearchIcon = styled(View)`
  padding-left: 5px;
`;

const StyledCountryRow = styled(TouchableOpacity)`
  flex-direction: row;
  align-items: center;
  height: 40px;
  margin: 2px 0;
  padding: 0 20px;
`;
