import { CouldNotLoad, type ScreenProps, safePush, useMarkdown } from 'kad-engine';
import { CustomText, dismissingByDrag, Fonts, theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ArrowRight } from '../../icons/navigation';
import { HeaderWithSearch } from './HeaderWithSearch';
import { type Match, readSearchIndex, searchTitles } from './searchIndex';

const { colors } = theme;

export function SearchFAQ({ route }: ScreenProps<'module-profile-SearchFAQs'>) {
  const phrase = route.params?.searchTerm ?? '';
  const [term, setTerm] = useState(phrase);
  useEffect(() => {
    if (phrase) setTerm(phrase);
  }, [phrase]);

  const { entries, failed, load } = useSearchIndex();
  return (
    <View style={styles.page}>
      <HeaderWithSearch searchTerm={term} onChangeText={setTerm} onClearSearch={() => setTerm('')} />
      {failed && <CouldNotLoad onRetry={load} />}
      {entries && <Results matches={searchTitles(entries, term)} />}
    </View>
  );
}

/** The index is read once, when it arrives; typing only filters its entries. */
function useSearchIndex() {
  const { content, failed, getMarkdownContent } = useMarkdown();
  const load = () => getMarkdownContent('search-index');
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);
  return { entries: content ? readSearchIndex(content) : undefined, failed, load };
}

function Results({ matches }: { matches: Match[] }) {
  const count = new Set(matches.map(({ text }) => text)).size;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissingByDrag}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    >
      <CustomText
        value={`${count} RESULTS`}
        accessibilityLiveRegion="polite"
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={colors.greyLight}
        style={styles.count}
      />
      {matches.map((match) => (
        <ResultRow key={match.key} match={match} />
      ))}
    </ScrollView>
  );
}

function ResultRow({ match: { path, title, parts } }: { match: Match }) {
  const [before, found, after] = parts;
  const open = () => {
    Keyboard.dismiss();
    safePush('module-profile-FAQCategories', { categoryPath: path, categoryName: title, screenType: 'details' });
  };
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={title} onPress={open} style={styles.row}>
      <Text allowFontScaling={false} style={styles.title}>
        {before}
        <Text style={styles.found}>{found}</Text>
        {after}
      </Text>
      <ArrowRight />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingHorizontal: 16, paddingBottom: 32 },
  count: { marginVertical: 20 },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingRight: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.skyBase,
  },
  title: {
    flex: 1,
    marginVertical: 10,
    fontSize: 14,
    fontFamily: Fonts.OpenSansRegular400,
    color: colors.charcoalDark,
  },
  found: { fontFamily: Fonts.OpenSansBold700, color: colors.greyLight, backgroundColor: colors.brindleLight },
});
