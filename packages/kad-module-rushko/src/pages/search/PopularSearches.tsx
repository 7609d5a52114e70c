// No screen uses this yet.

import { logger, safeNavigate, useLoad } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AddToBasketJourney } from '../../analytics/constants';
import { catalogueApi } from '../../shop/catalogue/api';
import { trackSearchBarTap } from './header/openSearch';

const { colors } = theme;

/** What other customers search for. It takes no room while there is nothing to show. */
export function PopularSearches() {
  // A failure is logged as a warning and not shown to the customer, because the screen works
  // without this card.
  const { data } = useLoad(['popularSearches'], () => catalogueApi.getPopularSearches(), {
    onFailure: ({ error }) => logger.warn('Popular searches could not be loaded', { errorMessage: error?.message }),
  });
  // Covers a load that is still running, an answer without terms and an empty list, so the heading
  // does not appear on its own. Past this point there is at least one term. The terms serve as
  // React keys and must be distinct.
  if (!data?.terms?.length) return null;
  return (
    <View style={styles.card}>
      <CustomText
        value="POPULAR SEARCHES"
        accessibilityRole="header"
        fontFamily={Fonts.OpenSansBold700}
        fontColor={colors.black80}
        style={styles.heading}
      />
      <View style={styles.pills}>
        {data.terms.map(({ term }) => (
          <TouchableOpacity key={term} accessibilityRole="button" onPress={() => searchFor(term)} style={styles.pill}>
            <TouchRoom />
            <CustomText value={term} fontFamily={Fonts.OpenSansSemiBold600} fontColor={colors.white} />
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

/**
 * Opens the product search with the term filled in. The search screen takes popularSearchTerm as
 * its initial term and then skips fetching the recent searches. The journey value goes along so
 * that products added from there are attributed to popular searches.
 */
function searchFor(popularSearchTerm: string) {
  // Tracked here as well, since this way into the search does not go through a tap on the search
  // bar.
  trackSearchBarTap();
  safeNavigate('kad-module-rushko-ProductSearchScreen', {
    popularSearchTerm,
    addToBasketJourney: AddToBasketJourney.SearchPopularResults,
  });
}

const styles = StyleSheet.create({
  card: { marginTop: 15, marginHorizontal: 10, borderRadius: 15, backgroundColor: colors.white },
  heading: { marginTop: theme.padding, marginLeft: 20 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', padding: 12 },
  pill: { margin: 8, padding: 8, borderRadius: 10, backgroundColor: colors.brindleTeal },
});
