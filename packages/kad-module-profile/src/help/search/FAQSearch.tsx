import type { safePush } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SearchIcon, VoiceSearchIcon } from '../../icons/help';
import { VoiceSearch } from './VoiceSearch';

interface FAQSearchProps {
  navigate: typeof safePush;
  /** How far the bar is lifted from its place. */
  bottom: number;
}

export function FAQSearch({ navigate, bottom }: FAQSearchProps) {
  const [isVoiceSearchActive, setVoiceSearchActive] = useState(false);
  const search = (searchTerm?: string) => navigate('module-profile-SearchFAQs', { searchTerm });
  return (
    <View style={[styles.bar, { bottom }]}>
      <TouchableOpacity accessibilityRole="button" onPress={() => search()} style={styles.field}>
        <SearchIcon />
        <CustomText
          value="Search our Help Centre"
          fontSize={14}
          lineHeight={18}
          fontFamily={Fonts.OpenSansSemiBold600}
          fontColor={theme.colors.charcoalbase}
        />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Voice search"
        onPress={() => setVoiceSearchActive(true)}
        style={styles.microphone}
      >
        <VoiceSearchIcon />
      </TouchableOpacity>
      <VoiceSearch
        activated={isVoiceSearchActive}
        setVoiceSearchActive={setVoiceSearchActive}
        onVoiceRecognized={search}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 48,
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingHorizontal: 10,
    borderRadius: 20,
    backgroundColor: theme.colors.skyBase,
  },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 4 },
  microphone: { minWidth: 44, alignItems: 'center', justifyContent: 'center' },
});
