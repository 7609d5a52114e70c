/*
 * Draws one recorded call as a header that can be pressed, with the call's details below it while
 * a section is open. The row keeps no state: openTab tells both whether it is unfolded and which
 * section shows. Presses on the header and on the tabs go to showTab with the record's id, and the
 * parent answers with a new openTab.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';
import { ApiCallDetails } from './ApiCallDetails';
import type { ApiCallRecord } from './ApiCallRecord';
import { shownText } from './displayText';
import { firstSection, type SectionKey } from './sections';

interface ApiCallRowProps {
  record: ApiCallRecord;
  /** The section that shows; none while the call is folded up. */
  openTab?: SectionKey;
  /**
   * An undefined tab folds the call up.
   */
  showTab: (id: string, tab: SectionKey | undefined) => void;
}

/**
 * Unfolding starts at the record's first section, not at the one that was open before folding,
 * since nothing here remembers that.
 */
export function ApiCallRow({ record, openTab, showTab }: ApiCallRowProps) {
  // A duration of 0 still shows as "(0ms)", because only undefined leaves it out. A status of 0
  // gets no status line, just like a missing one.
  const { id, method, url, screenName, moduleId, timestamp, duration, status } = record;
  const time = timestamp.toLocaleTimeString();
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: openTab !== undefined }}
        onPress={() => showTab(id, openTab ? undefined : firstSection(record))}
        style={styles.header}
      >
        <View style={styles.summary}>
          <View style={styles.line}>
            <View style={[styles.badge, { backgroundColor: methodColors.get(method) ?? DARK }]}>
              <CustomText value={method} fontSize={11} fontFamily={Fonts.OpenSansBold700} fontColor="white" />
            </View>
            <CustomText value={shownText(url)} fontSize={13} fontFamily={Fonts.OpenSansBold700} style={styles.url} />
          </View>
          {screenName ? (
            <CustomText value={`📱 ${screenName}${moduleId ? ` (${moduleId})` : ''}`} fontSize={12} />
          ) : null}
          <CustomText value={duration === undefined ? time : `${time} (${duration}ms)`} fontSize={12} />
          {status ? <Status status={status} /> : null}
        </View>
        <CustomText value={openTab ? '▼' : '▶'} aria-hidden />
      </Pressable>
      {openTab && <ApiCallDetails record={record} openTab={openTab} showTab={(tab) => showTab(id, tab)} />}
    </View>
  );
}

function Status({ status }: { status: number }) {
  const [wording, color] = statusLook(status);
  return (
    <View style={styles.line}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <CustomText value={`Status: ${status} (${wording})`} fontSize={12} fontColor={color} />
    </View>
  );
}

/**
 * The fallback for methods without a color of their own and for statuses below 200.
 */
const DARK = theme.colors.charcoalDark;

/**
 * Looked up by the exact text, so a method in lower case would get the fallback color.
 */
const methodColors = new Map([
  ['GET', '#4CAF50'],
  ['POST', '#2196F3'],
  ['PUT', '#FF9800'],
  ['DELETE', '#F44336'],
  ['PATCH', '#9C27B0'],
]);

/**
 * Goes from the highest range down, so that each test needs only a lower bound: 404 fails the
 * first, passes the second and gives "Client Error", while 101 falls through to "Unknown".
 */
function statusLook(status: number) {
  if (status >= 500) return ['Server Error', '#F44336'];
  if (status >= 400) return ['Client Error', '#F44336'];
  if (status >= 300) return ['Redirect', '#FF9800'];
  return status >= 200 ? ['Success', '#4CAF50'] : ['Unknown', DARK];
}

/**
 * A minWidth of 0 lets the summary and the address shrink below the width of their text, so that a
 * long address doesn't push the arrow out of the row.
 */
const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: theme.colors.skyBase },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  summary: { flex: 1, minWidth: 0, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  badge: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
  url: { flex: 1, minWidth: 0 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
