import { Image } from 'expo-image';
import { Button, CustomText, dismissingByDrag, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { CloseButtonIcon } from '../../../icons/kitIcons';
import { RecentSearchIcon } from '../../../icons/searchIcons';
import { getImageURIFromFileId } from '../../../shop/catalogue/images';
import { withKeyboardDismiss } from '../../../ui/keyboard';
import { SearchButton } from '../SearchButton';
import type { RecentSearchItem } from './recentSearches';

const { colors } = theme;
const COLLAPSED_COUNT = 3;

interface RecentSearchesSectionProps {
  recentSearches?: RecentSearchItem[];
  onClearRecentSearches: () => void;
  onDeleteRecentSearch: (term: string) => void;
  onRecentSearchItemSelected: (item: RecentSearchItem) => void;
}

export function RecentSearchesSection({
  recentSearches,
  onClearRecentSearches,
  onDeleteRecentSearch,
  onRecentSearchItemSelected,
}: RecentSearchesSectionProps) {
  if (!recentSearches?.length) return null;
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <CustomText
          value="RECENT SEARCHES"
          accessibilityRole="header"
          fontFamily={Fonts.OpenSansBold700}
          fontSize={14}
          fontColor={colors.brindleTeal}
        />
        <Button
          title="CLEAR ALL"
          width="auto"
          height={36}
          paddingHorizontal={10}
          borderRadius={20}
          buttonColor={colors.skyLight}
          titleColor={colors.charcoalDark}
          fontFamily={Fonts.OpenSansBold700}
          fontSize={12}
          onPress={() => onClearRecentSearches()}
        />
      </View>
      <RecentSearchList
        recentSearches={recentSearches}
        onDeletePressed={onDeleteRecentSearch}
        onRecentSearchItemSelected={onRecentSearchItemSelected}
      />
    </View>
  );
}

interface RowActions {
  onDeletePressed: (term: string) => void;
  onRecentSearchItemSelected: (item: RecentSearchItem) => void;
}

function RecentSearchList({ recentSearches, ...actions }: RowActions & { recentSearches: RecentSearchItem[] }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const shown = isExpanded ? recentSearches : recentSearches.slice(0, COLLAPSED_COUNT);
  return (
    <ScrollView keyboardDismissMode={dismissingByDrag} keyboardShouldPersistTaps="handled">
      {shown.map((item) => !!item.term && <RecentSearchListItem key={item.term} item={item} {...actions} />)}
      {!isExpanded && (
        <View style={styles.footer}>
          <SearchButton buttonText="See All Recent Searches" onPress={withKeyboardDismiss(() => setIsExpanded(true))} />
        </View>
      )}
    </ScrollView>
  );
}

function RecentSearchListItem({
  item,
  onDeletePressed,
  onRecentSearchItemSelected,
}: RowActions & { item: RecentSearchItem }) {
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={item.term}
        onPress={withKeyboardDismiss(() => onRecentSearchItemSelected(item))}
        style={styles.search}
      >
        <View style={styles.picture}>
          {item.imageId ? (
            <Image accessibilityLabel="" source={{ uri: getImageURIFromFileId(item.imageId) }} style={styles.image} />
          ) : (
            <RecentSearchIcon size={50} />
          )}
        </View>
        <CustomText
          value={item.term}
          fontFamily={Fonts.OpenSansBold700}
          fontSize={14}
          fontColor={colors.charcoalDark}
          style={styles.term}
        />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`Delete ${item.term}`}
        onPress={() => onDeletePressed(item.term)}
      >
        <TouchRoom />
        <CloseButtonIcon size={35} color={colors.charcoalDark} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flex: 1, paddingTop: theme.padding, backgroundColor: colors.skyLight },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.padding,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: theme.margin,
    borderBottomWidth: 1,
    borderBottomColor: colors.skyBase,
  },
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  picture: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', marginRight: 8 },
  image: { width: 40, height: 40 },
  term: { flex: 1 },
  footer: { alignItems: 'center', marginTop: theme.padding / 2 },
});
