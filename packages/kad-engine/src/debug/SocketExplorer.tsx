// No screen uses this yet.

import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect, useReducer } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import type { ReconnectingWebSocket } from '../socket/ReconnectingWebSocket';

const { skyLighter, charcoalbase } = theme.colors;
const STATES = ['CONNECTING', 'OPEN', 'CLOSING', 'CLOSED'];

interface SocketExplorerProps {
  ws?: ReconnectingWebSocket;
  showExplorer: boolean;
}

/** What a socket has sent, received and gone through, newest first. */
export function SocketExplorer({ ws, showExplorer }: SocketExplorerProps) {
  // The socket's history changes in place.
  'use no memo';
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    ws?.addEventListener(redraw);
    return () => ws?.removeEventListener(redraw);
  }, [ws]);

  if (!showExplorer) return null;
  const history = [...(ws?.messageHistory ?? [])].reverse();
  return (
    <SectionList
      style={styles.list}
      sections={[{ data: history }]}
      keyExtractor={(_, index) => String(history.length - index)}
      stickySectionHeadersEnabled
      renderSectionHeader={() => (
        <View style={styles.header}>
          <View style={[styles.light, { backgroundColor: ws?.isConnected ? 'green' : 'red' }]} />
          <CustomText
            value={STATES[ws?.readyState ?? 3]}
            fontSize={24}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={skyLighter}
            textAlign="center"
            textTransform="uppercase"
          />
        </View>
      )}
      ItemSeparatorComponent={() => <View style={styles.separator} />}
      renderItem={({ item }) => (
        <CustomText
          value={item}
          fontSize={16}
          lineHeight={25}
          fontFamily={Fonts.OpenSansRegular400}
          fontColor={skyLighter}
          style={styles.entry}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, height: '70%', backgroundColor: charcoalbase },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 12,
    backgroundColor: charcoalbase,
  },
  light: { width: 20, height: 20, borderRadius: 10 },
  separator: { height: 1, backgroundColor: skyLighter },
  entry: { marginHorizontal: 20 },
});
