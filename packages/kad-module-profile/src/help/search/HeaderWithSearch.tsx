import { useNavigation } from '@react-navigation/native';
import { TextInput, type TextInputHandle, TouchRoom, theme } from 'kad-ui-library';
import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchIcon } from '../../icons/help';
import { LeftArrow, SolidCloseIcon } from '../../icons/navigation';

const { colors } = theme;

interface HeaderWithSearchProps {
  searchTerm: string;
  onChangeText: (text: string) => void;
  onClearSearch: () => void;
}

export function HeaderWithSearch({ searchTerm, onChangeText, onClearSearch }: HeaderWithSearchProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const field = useRef<TextInputHandle>(null);
  const clear = () => {
    field.current?.focus();
    onClearSearch();
  };
  return (
    <View style={[styles.bar, { paddingTop: top + 16 }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Back"
        testID="back-button"
        onPress={() => navigation.goBack()}
      >
        <TouchRoom />
        <LeftArrow />
      </TouchableOpacity>
      <View style={styles.field}>
        <TextInput
          ref={field}
          accessibilityLabel="Search our Help Centre"
          autoFocus
          autoCorrect={false}
          returnKeyType="search"
          hideValidation
          hideError
          textInputValue={searchTerm}
          handleOnChange={onChangeText}
          width="100%"
          marginTop={0}
          marginBottom={0}
          fontSize={14}
          fontColor={colors.white}
          backgroundColor={colors.greyLight}
          borderColor="transparent"
          leftComponent={<SearchIcon fillColor={colors.white} />}
          rightComponent={
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="Clear"
              testID="clear-button"
              onPress={clear}
              style={styles.clear}
            >
              <TouchRoom />
              <SolidCloseIcon fillColor={colors.white} />
            </TouchableOpacity>
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, backgroundColor: '#212b36' },
  field: { flex: 1 },
  clear: { marginLeft: 8, marginRight: 12 },
});
