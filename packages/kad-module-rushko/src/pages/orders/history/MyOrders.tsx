/*
 * Shows the customer's orders, and the results of a product search in the same list. The `search`
 * state drives everything: it goes to `useOrderHistory`, which answers with active and completed
 * groups, and it decides which groups are listed, which card draws them and what the header holds.
 * The search field sits in the list header, so it scrolls with the orders and stays in place when
 * browsing turns into searching.
 */
import { CouldNotLoad } from 'kad-engine';
import { dismissingByDrag, List, theme, useKeyboardHeight } from 'kad-ui-library';
import { useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';
import { MagnifierIcon } from '../../../icons/kitIcons';
import { CurvedPageContentContainer } from '../../../ui/CurvedPageContentContainer';
import { HeaderWithHeading } from '../../../ui/HeaderWithHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { StyledText } from '../../../ui/text/StyledText';
import { SectionHeading } from './cardTexts';
import { InProgressOrderGroups } from './InProgressOrderGroups';
import { CompletedOrderGroupCard, OrderSearchResultCard } from './OrderGroupCards';
import { OrderSearchInput } from './OrderSearchInput';
import { useOrderHistory } from './useOrderHistory';

const { colors } = theme;

export function MyOrders() {
  // `undefined` means not searching, while an empty string is still a search. Deleting the text by
  // hand therefore stays in search mode; the cross sets `undefined` and brings the usual page
  // back.
  const [search, setSearch] = useState<string>();
  const { active, completed, isLoading, failure, reload } = useOrderHistory(search);
  const keyboardHeight = useKeyboardHeight(true);
  const isSearching = search !== undefined;
  // While browsing, active groups are drawn by the list header, so listing them here as well would
  // show them twice. A search has no sections and puts active groups before completed ones.
  const listed = isSearching ? [...active, ...completed] : completed;
  // While browsing, an empty list stays blank, since the header may still show active orders and
  // `useOrderHistory` reports its own loading to the page loader. A failure takes precedence over
  // this in both modes.
  const nothing = isSearching ? <NoResults isLoading={isLoading} /> : null;
  // Both cards take the same `orderGroup` prop, so the list can switch between them. The capital
  // letter is needed for JSX to treat the variable as a component.
  const Card = isSearching ? OrderSearchResultCard : CompletedOrderGroupCard;

  return (
    <>
      <ScreenContainer
        backgroundColour={colors.charcoalbase}
        bottomInsetColour={colors.white}
        renderHeaderComponent={() => <HeaderWithHeading heading="HOME" />}
      >
        <CurvedPageContentContainer isNotScrollView backgroundColour={colors.white}>
          <List
            data={listed}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <Card orderGroup={item} />}
            keyboardDismissMode={dismissingByDrag}
            contentContainerStyle={styles.page}
            ListHeaderComponent={
              <View>
                <StyledText accessibilityRole="header" fontSize={28} fontWeight="800" fontColor={colors.charcoalbase}>
                  MY ORDERS
                </StyledText>
                <OrderSearchInput
                  value={search ?? ''}
                  onChangeText={setSearch}
                  placeholder="Find an ordered product"
                  isSearching={isSearching}
                  onClear={() => setSearch(undefined)}
                  style={styles.search}
                />
                {!isSearching && <InProgressOrderGroups orderGroups={active} />}
                {!isSearching && completed.length > 0 && <SectionHeading text="COMPLETED" />}
              </View>
            }
            ListEmptyComponent={failure ? <CouldNotLoad onRetry={reload} /> : nothing}
          />
        </CurvedPageContentContainer>
      </ScreenContainer>
      {isSearching && listed.length > 0 && keyboardHeight > 0 && <SeeAllResults bottom={keyboardHeight} />}
    </>
  );
}

/**
 * Loading is checked first, or "No orders found" would show before the answer has come.
 */
function NoResults({ isLoading }: { isLoading: boolean }) {
  if (isLoading) return <ActivityIndicator aria-label="Searching" color={colors.brindleTeal} style={styles.message} />;
  return (
    <StyledText accessibilityLiveRegion="polite" fontColor={colors.greyLight} textAlign="center" style={styles.message}>
      No orders found
    </StyledText>
  );
}

/** Floats over the keyboard, which hides most of the results. */
function SeeAllResults({ bottom }: { bottom: number }) {
  // `bottom` is the height of the keyboard, so the bar rests on its upper edge. A press hides the
  // keyboard, and the bar goes once the reported height is back at 0.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={Keyboard.dismiss} style={[styles.bar, { bottom }]}>
      <View style={styles.pill}>
        <MagnifierIcon size={20} color={colors.greyLighter} />
        <StyledText fontWeight="700" fontColor={colors.greyLighter}>
          See All Results
        </StyledText>
      </View>
    </TouchableOpacity>
  );
}

/**
 * `as const` keeps the literal types; as plain strings these values would not fit the style types
 * once spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  page: { padding: 16 },
  search: { marginVertical: 16 },
  message: { margin: 30 },
  bar: { ...centred, position: 'absolute', left: 0, right: 0, height: 55 },
  pill: {
    ...centred,
    flexDirection: 'row',
    gap: 8,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: colors.skyLighter,
  },
});
