/*
 * Shows the recorded calls in a modal window with a search field, an error filter and a
 * virtualized list. Records come from apiInterceptor through useRecordedCalls, are narrowed by
 * callsToShow, and reach the list as rows. Which calls are unfolded, and at which section, is kept
 * here and not in the rows, because the list recycles its rows for other records.
 */
import { FlashList } from '@shopify/flash-list';
import { CustomText, Fonts, ModalLayer, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { useDebounced } from '../loading/useDebounced';
import { ApiCallRow } from './ApiCallRow';
import { apiInterceptor, MAX_CALLS } from './apiInterceptor';
import { callsToShow } from './callsToShow';
import { SmallButton } from './SmallButton';
import { firstSection, type SectionKey } from './sections';

const { colors } = theme;

interface ApiResponseViewerProps {
  isVisible: boolean;
  onClose: () => void;
}

/** The recorded service calls, over the whole app. Search, filter and open calls stay while it is hidden. */
export function ApiResponseViewer({ isVisible, onClose }: ApiResponseViewerProps) {
  // All the calls known here, unfiltered. The number on the Clear All button and the total beside
  // the search result count these, not the rows that show.
  const [calls, forgetCalls] = useRecordedCalls(isVisible);
  const [onlyFailed, setOnlyFailed] = useState(false);
  const [typed, setTyped] = useState('');
  // A search goes through large bodies, so it waits for the typing to rest. An emptied field applies at once.
  const debounced = useDebounced(typed, 300);
  // When 'pay' is cleared, debounced still holds 'pay' for a while, but the empty typed text wins
  // and the query is '' in the same render.
  const query = typed && debounced;
  // A call is unfolded exactly when its id has an entry here. Filtering leaves the entries alone,
  // so an open call that drops out of the list is still open when it returns.
  const [openTabs, setOpenTabs] = useState<ReadonlyMap<string, SectionKey>>(new Map());
  const shown = callsToShow(calls, { onlyFailed, query });

  const showTab = (id: string, tab: SectionKey | undefined) =>
    setOpenTabs((tabs) => {
      // React skips an update that hands back the same object, so the change is made in a copy.
      const next = new Map(tabs);
      if (tab) next.set(id, tab);
      else next.delete(id);
      return next;
    });

  // Opens the calls that pass the current filter and search, and leaves those already open at
  // their section. The new map holds no others, so a call that is open but filtered out gets
  // folded up.
  const expandAll = () =>
    setOpenTabs((tabs) => new Map(shown.map((record) => [record.id, tabs.get(record.id) ?? firstSection(record)])));

  // Search and filter are reset along with the calls; otherwise an old search could go on hiding
  // the calls that come in next.
  const clearAll = () => {
    forgetCalls();
    setOpenTabs(new Map());
    setTyped('');
    setOnlyFailed(false);
  };

  // The list redraws its rows when data or extraData changes. Without openTabs as extraData, a
  // press would change the map and no row would unfold. The setting for handled taps lets a row or
  // button in the list take a press while the keyboard is up, instead of the first tap only
  // closing it.
  return (
    <ModalLayer visible={isVisible} transparent onRequestClose={onClose} aria-label={TITLE}>
      <View style={styles.backdrop}>
        <View style={styles.window}>
          <View style={styles.row}>
            <CustomText
              value={TITLE}
              accessibilityRole="header"
              fontSize={18}
              fontFamily={Fonts.OpenSansBold700}
              style={styles.grow}
            />
            <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={onClose} style={styles.close}>
              <CustomText value="✕" fontSize={18} />
            </Pressable>
          </View>
          <View style={styles.filters}>
            <FilterButton title="All" isActive={!onlyFailed} onPress={() => setOnlyFailed(false)} />
            <FilterButton
              title="Errors"
              isActive={onlyFailed}
              activeColor="#F44336"
              onPress={() => setOnlyFailed(true)}
            />
            <SmallButton title="Expand All" color={colors.skyLighter} onPress={expandAll} />
            <SmallButton
              title="Collapse All"
              color={colors.greyLight}
              titleColor={colors.white}
              onPress={() => setOpenTabs(new Map())}
            />
            <SmallButton
              title={`Clear All (${calls.length})`}
              color="#FF4444"
              borderColor="#CC0000"
              titleColor={colors.white}
              onPress={clearAll}
            />
          </View>
          <View style={styles.row}>
            <TextInput
              value={typed}
              onChangeText={setTyped}
              placeholder="Search calls, screens, modules, or payloads..."
              placeholderTextColor={colors.greyLightest}
              autoCapitalize="none"
              autoCorrect={false}
              style={styles.search}
            />
            {typed !== '' && <SmallButton title="Clear" onPress={() => setTyped('')} />}
          </View>
          {query !== '' && <CustomText value={`Found ${shown.length} of ${calls.length} calls`} fontSize={12} />}
          <View style={styles.grow}>
            <FlashList
              data={shown}
              extraData={openTabs}
              keyExtractor={({ id }) => id}
              keyboardShouldPersistTaps="handled"
              ListEmptyComponent={<NoCalls onlyFailed={onlyFailed} query={query} />}
              renderItem={({ item }) => <ApiCallRow record={item} openTab={openTabs.get(item.id)} showTab={showTab} />}
            />
          </View>
        </View>
      </View>
    </ModalLayer>
  );
}

const TITLE = 'API Response Viewer';

/** Follows the recorder while the viewer shows. */
function useRecordedCalls(isVisible: boolean) {
  // The function itself is passed, so React reads the buffer at the first render only.
  const [calls, setCalls] = useState(apiInterceptor.getBufferedCalls);
  useEffect(() => {
    if (!isVisible) return;
    // Read again at each opening, because the listener is off while the viewer is hidden. Reading
    // and adding the listener happen in one go, so no call can slip in between.
    setCalls(apiInterceptor.getBufferedCalls());
    // Puts the new call in front and drops the last one when there are more than MAX_CALLS. The
    // updater form builds on the latest list, since the effect doesn't run again for each call.
    const add = (record: (typeof calls)[number]) => setCalls((known) => [record, ...known].slice(0, MAX_CALLS));
    apiInterceptor.addListener(add);
    // Removal needs the same function that was added, which is why it has a name.
    return () => apiInterceptor.removeListener(add);
  }, [isVisible]);

  // The buffer has to be emptied as well as the list here, or the old calls would be back at the
  // next opening.
  const forget = () => {
    apiInterceptor.clearBuffer();
    apiInterceptor.resetCallCount();
    setCalls([]);
  };
  return [calls, forget] as const;
}

interface FilterButtonProps {
  title: string;
  isActive: boolean;
  activeColor?: string;
  onPress: () => void;
}

/**
 * The state is passed on as isSelected too, so that it doesn't rest on the color alone.
 */
const FilterButton = ({ title, isActive, activeColor = colors.brindleTeal, onPress }: FilterButtonProps) => (
  <SmallButton
    title={title}
    isSelected={isActive}
    color={isActive ? activeColor : colors.greyLight}
    titleColor={colors.white}
    onPress={onPress}
  />
);

function NoCalls({ onlyFailed, query }: { onlyFailed: boolean; query: string }) {
  const text = () => {
    // A query of nothing but blanks falls through to the texts below. When both a search and the
    // error filter are on, the search is named as the reason.
    if (query.trim()) return 'No API calls match your search.\nTry adjusting your search.';
    if (onlyFailed) return 'No failed API calls captured yet.';
    return 'No API calls captured yet.\nMake some API calls to see them here.';
  };
  return <CustomText value={text()} textAlign="center" fontColor={colors.greyLighter} style={styles.empty} />;
}

/**
 * The list virtualizes only within a bounded height, which it gets from the window's fixed share
 * of the screen and from grow, which takes what the rows above leave over.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.modalBackground },
  window: {
    width: '95%',
    height: '90%',
    gap: 8,
    padding: 12,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  filters: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  search: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.skyDark,
    borderRadius: 8,
    fontFamily: Fonts.OpenSansRegular400,
    color: colors.charcoalDark,
  },
  empty: { marginTop: 48 },
});
