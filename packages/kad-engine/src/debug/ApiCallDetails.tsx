/*
 * Shows one recorded call unfolded: a tab for each section the record has, the open section's
 * text, and buttons that copy that text, the whole call or a cURL command. The parent holds the
 * open tab, so a press on a tab only reports its key through showTab, and the other text comes
 * with the next render.
 */
import { copyText } from 'kad-platform/clipboard';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { ApiCallRecord } from './ApiCallRecord';
import { buildCurlCommand } from './buildCurlCommand';
import { SmallButton } from './SmallButton';
import { presentSections, type SectionKey, sectionText, wholeCallText } from './sections';

interface ApiCallDetailsProps {
  record: ApiCallRecord;
  openTab: SectionKey;
  showTab: (tab: SectionKey) => void;
}

export function ApiCallDetails({ record, openTab, showTab }: ApiCallDetailsProps) {
  const sections = presentSections(record);
  // One element for both returns below. The command is built on a press, not at each render.
  const copyCurl = <SmallButton title="Copy cURL" onPress={() => copyText(buildCurlCommand(record))} />;
  // Without sections there are no tabs and no text to show, so the cURL button stands alone.
  if (sections.length === 0) return <View style={styles.details}>{copyCurl}</View>;

  // The first copy button takes this same string, so what is copied is what shows.
  const text = sectionText(record, openTab);
  return (
    <View style={styles.details}>
      <View style={styles.row} accessibilityRole="tablist">
        {sections.map(({ key, label, tab }) => (
          <Tab key={key} title={tab} label={label} isActive={key === openTab} onPress={() => showTab(key)} />
        ))}
      </View>
      <View style={styles.row}>
        <SmallButton title="📋 Copy" onPress={() => copyText(text)} />
        {copyCurl}
        <SmallButton title="📋 Copy All" onPress={() => copyText(wholeCallText(record))} />
      </View>
      <ScrollView style={styles.scroll} nestedScrollEnabled>
        <CustomText
          value={text}
          selectable
          fontSize={12}
          fontFamily={MONOSPACED}
          fontColor={openTab === 'error' ? '#F44336' : undefined}
        />
      </ScrollView>
    </View>
  );
}

interface TabProps {
  title: string;
  label: string;
  isActive: boolean;
  onPress: () => void;
}

/**
 * Each tab has a bottom border of the same width, transparent until the tab is active, so that
 * selecting one doesn't shift the row's height.
 */
const Tab = ({ title, label, isActive, onPress }: TabProps) => (
  <Pressable
    accessibilityRole="tab"
    accessibilityLabel={label}
    accessibilityState={{ selected: isActive }}
    onPress={onPress}
    style={[styles.tab, isActive && styles.activeTab]}
  >
    <CustomText
      value={title}
      fontSize={13}
      fontFamily={isActive ? Fonts.OpenSansBold700 : Fonts.OpenSansRegular400}
      fontColor={isActive ? theme.colors.brindleTeal : undefined}
    />
  </Pressable>
);

/**
 * Menlo comes with iOS; the other platforms take their generic monospaced font.
 */
const MONOSPACED = Platform.select({ ios: 'Menlo', default: 'monospace' });

/**
 * The text box grows to 300 at most and then scrolls by itself. It sits inside a scrolling list,
 * which is why it needs nestedScrollEnabled on Android.
 */
const styles = StyleSheet.create({
  details: { gap: 8, paddingBottom: 12, alignItems: 'flex-start' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tab: { minHeight: 36, justifyContent: 'center', borderBottomWidth: 2, borderBottomColor: 'transparent' },
  activeTab: { borderBottomColor: theme.colors.brindleTeal },
  scroll: { alignSelf: 'stretch', maxHeight: 300, padding: 8, backgroundColor: theme.colors.skyLighter },
});
