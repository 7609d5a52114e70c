/*
 * Lists the earlier chats and lets the customer reopen one. `useChatHistory` does the loading and
 * the resuming, and the view turns its values into a loader, an error, an empty message or the
 * list. A pressed row hands its id to `resume`; the same id comes back as `resumingId` while the
 * request runs. The header and the note above the list stay through all of these states.
 */
import { generateTestId, MessagePage } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { alertLine, speechSwirlLine } from 'kad-ui-library/artwork';
import { ActivityIndicator, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { RightChevronIcon, ViewChatHistoryIcon } from '../icons/chat';
import { NimbiScreenHeader } from '../ui/NimbiScreenHeader';
import { useChatHistory } from './useChatHistory';

const { colors } = theme;

export function ChatHistory() {
  return (
    <View testID={generateTestId('chat-history-screen')} style={styles.screen}>
      <NimbiScreenHeader title="Chat History" dark={false} />
      <View style={styles.content}>
        <CustomText value="Chats are kept for up to 7 days." style={styles.description} />
        <Conversations />
      </View>
    </View>
  );
}

/**
 * The hook is called here and not in `ChatHistory`, so its state changes render only this part
 * again.
 */
function Conversations() {
  const { conversations, isLoading, errorText, resumingId, resume } = useChatHistory();
  // Loading goes before an error, and an error before the empty message. A failed resume sets
  // `errorText` too, so its message then takes the place of a list that has already loaded.
  if (isLoading || errorText || conversations.length === 0) {
    return (
      <View role={errorText ? 'alert' : undefined} style={styles.centeredState}>
        {isLoading ? (
          <ActivityIndicator testID={generateTestId('chat-history-loader')} color={colors.brindleTeal} />
        ) : (
          <MessagePage
            testID={generateTestId(errorText ? 'chat-history-error' : 'chat-history-empty')}
            drawing={errorText ? alertLine : speechSwirlLine}
            title={errorText ?? 'No chat history found.'}
          />
        )}
      </View>
    );
  }

  // While one chat is being resumed all the rows are disabled, so no second one can be chosen
  // meanwhile. Only the row with the matching id swaps its chevron for a spinner, and the fixed
  // width around both keeps the preview from shifting.
  return (
    <ScrollView testID={generateTestId('chat-history-list')} showsVerticalScrollIndicator={false}>
      {conversations.map(({ conversationId, preview }) => (
        <TouchableOpacity
          key={conversationId}
          testID={generateTestId(`chat-history-item-${conversationId}`)}
          accessibilityRole="button"
          accessibilityLabel={`Open chat history ${preview}`}
          disabled={resumingId !== undefined}
          onPress={() => resume(conversationId)}
          style={styles.historyRow}
        >
          <View style={styles.historyIcon}>
            <ViewChatHistoryIcon width={32} height={32} color={colors.charcoalDark} />
          </View>
          <CustomText value={preview} numberOfLines={1} style={styles.historyTitle} />
          <View style={styles.chevron}>
            {conversationId === resumingId ? (
              <ActivityIndicator size="small" color={colors.brindleTeal} />
            ) : (
              <RightChevronIcon width={18} height={18} color={colors.charcoalDark} />
            )}
          </View>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

/**
 * The bottom padding of 80 in `centeredState` lifts its content 40 above the true middle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, paddingHorizontal: 16 },
  description: { marginTop: 18, marginBottom: 14, fontSize: 12, lineHeight: 18, color: colors.greyLight },
  historyRow: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 58,
    borderBottomWidth: 1,
    borderBottomColor: colors.skyBase,
  },
  historyIcon: { width: 44 },
  historyTitle: {
    flex: 1,
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 14,
    lineHeight: 20,
    color: colors.charcoalDark,
  },
  chevron: { width: 32, alignItems: 'flex-end' },
  centeredState: { flex: 1, justifyContent: 'center', paddingBottom: 80 },
});
