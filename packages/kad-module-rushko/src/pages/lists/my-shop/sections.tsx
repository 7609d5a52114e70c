/*
 * Draws two sections of a shop page: the customer's lists with shortcuts to regulars and
 * reordering, and the saved items. The lists come in as props, and their presence together with
 * the loading flag decides between tiles, a skeleton and a retry. The saved items instead read two
 * feature flags from the store. Neither section keeps state of its own; a press leads straight to
 * navigation.
 */
import type { MyList } from 'kad-contracts/lists';
import { safeNavigate, useStoreState } from 'kad-engine';
import { CustomText, Fonts, List, Skeleton, SkeletonBlock, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CreateListJourneyType } from '../../../analytics/constants';
import { sortByLatestList } from '../../../customer/lists/rules';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { CouldNotLoadMore } from '../../product-cards/grid/CouldNotLoadMore';
import { openFavourites, openRegulars } from '../products/openListScreen';
import { ManageBackupsPicture, RegularsPicture, ReorderPicture, SaveForLaterPicture } from '../ui/pictures';
import { LIST_TILE, ListTile } from './ListTile';
import { TileWithImage } from './TileWithImage';

const { colors, margin } = theme;

/**
 * The journey travels as a route parameter, because the link in the heading and the first tile
 * open the same screen and could not be told apart there otherwise.
 */
const createList = (journey: CreateListJourneyType) => safeNavigate('kad-module-rushko-CreateNewList', { journey });

interface OrderAgainProps {
  /** Undefined until they have loaded. */
  myLists?: MyList[];
  /**
   * Is looked at even when lists are present: a reload then shows the skeleton beside the existing
   * tiles.
   */
  isLoading: boolean;
  /**
   * Offered only while there are no lists and no load is running, so a failed reload leaves the
   * old tiles without a retry.
   */
  onRetry: () => void;
}

/**
 * The tile for a new list is the header of the horizontal list, so it stays in reach while
 * loading, after a failure and for a customer without lists. Missing lists are rendered as an
 * empty array for that reason.
 */
export function OrderAgainSection({ myLists, isLoading, onRetry }: OrderAgainProps) {
  // An empty array is truthy, so having no lists is no failure: `[]` with `isLoading` false gives
  // false, `undefined` with false gives true.
  const couldNotLoad = !myLists && !isLoading;
  return (
    <View style={styles.section}>
      <Heading title="Order Again">
        <TouchableOpacity
          accessibilityRole="button"
          testID="create-new-list-link"
          onPress={() => createList(CreateListJourneyType.LINK_CLICK)}
        >
          <TouchRoom />
          <CustomText value="Create New List" style={styles.link} />
        </TouchableOpacity>
      </Heading>
      <List
        horizontal
        data={sortByLatestList(myLists ?? [])}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ListTile
            key={item.id}
            myList={item}
            testID={`list-tile-${item.id}`}
            OnPress={() => safeNavigate('kad-module-rushko-ViewMyList', { myList: item })}
          />
        )}
        ListHeaderComponent={<FirstTiles isLoading={isLoading} onRetry={couldNotLoad ? onRetry : undefined} />}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.lists}
      />
      <View style={styles.tiles}>
        <TileWithImage
          backgroundImage={<RegularsPicture />}
          width="48.5%"
          lineOne="My"
          lineTwo="Regulars"
          testID="my-regulars-tile"
          onPress={openRegulars}
        />
        <TileWithImage
          backgroundImage={<ReorderPicture />}
          width="48.5%"
          lineOne="Rapid"
          lineTwo="Reorder"
          testID="rapid-reorder-tile"
          onPress={() => safeNavigate('kad-module-rushko-RapidReorder')}
        />
      </View>
    </View>
  );
}

/**
 * A skeleton and a failure never show together, as the caller passes `onRetry` only when nothing
 * is loading. Both take the size of a list tile, which keeps the row's height steady when one
 * replaces the other.
 */
function FirstTiles({ isLoading, onRetry }: { isLoading: boolean; onRetry?: () => void }) {
  return (
    <View style={styles.firstTiles}>
      <ListTile testID="create-list-tile" OnPress={() => createList(CreateListJourneyType.COMPONENT_CLICK)} />
      {isLoading && (
        <Skeleton>
          <SkeletonBlock {...LIST_TILE} />
        </Skeleton>
      )}
      {onRetry && (
        <View style={styles.failure}>
          <CouldNotLoadMore message="We couldn't load your lists." onRetry={onRetry} />
        </View>
      )}
    </View>
  );
}

/**
 * Defined once outside the section: an inline component would be a new type on each render and
 * make React remount the separators.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * Without either flag the whole section goes, heading included. The widths of 42% and 56% leave 2%
 * between the two tiles; a single tile keeps its width and stands at the start of the row.
 */
export function SavedItems() {
  // Both flags are read before the early return, since hooks must run in the same order on each
  // render. The double negation keeps a raw value such as 0 from being rendered by `&&` below.
  const hasFavourites = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.MyFavourites));
  const hasBackups = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.MyBackups));
  if (!hasFavourites && !hasBackups) return null;
  return (
    <View style={styles.section}>
      <Heading title="Saved Items" />
      <View style={styles.tiles}>
        {hasFavourites && (
          <TileWithImage
            backgroundImage={<SaveForLaterPicture />}
            width="42%"
            lineOne="Save"
            lineTwo="for Later"
            displayIcon="heart"
            onPress={() => openFavourites()}
          />
        )}
        {hasBackups && (
          <TileWithImage
            backgroundImage={<ManageBackupsPicture />}
            width="56%"
            lineOne="manage"
            lineTwo="backups"
            displayIcon="replace"
          />
        )}
      </View>
    </View>
  );
}

/**
 * Children are pushed to the far end of the row by `space-between`; without them the title stays
 * at the start.
 */
function Heading({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={styles.heading}>
      <CustomText value={title} accessibilityRole="header" style={styles.title} />
      {children}
    </View>
  );
}

/**
 * Shared by the header's inner gap, its right margin and the separators. The margin is needed
 * because a list puts separators between items only, not after its header.
 */
const GAP = 10;

const styles = StyleSheet.create({
  section: { gap: 12, marginTop: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginHorizontal: margin },
  title: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalbase, textTransform: 'uppercase' },
  link: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.brindleDarker },
  lists: { paddingHorizontal: margin },
  firstTiles: { flexDirection: 'row', gap: GAP, marginRight: GAP },
  failure: { ...LIST_TILE, justifyContent: 'center' },
  gap: { width: GAP },
  tiles: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: margin },
});
