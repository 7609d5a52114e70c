import { Emblem, generateTestId } from 'kad-engine';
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

function Conversations() {
  const { conversations, isLoading, errorText, resumingId, resume } = useChatHistory();
  if (isLoading || errorText || conversations.length === 0) {
    return (
      <View style={styles.centeredState}>
        {isLoading ? (
          <ActivityIndicator testID={generateTestId('chat-history-loader')} color={colors.brindleTeal} />
        ) : (
          <>
            <Emblem drawing={errorText ? alertLine : speechSwirlLine} />
            <CustomText
              testID={generateTestId(errorText ? 'chat-history-error' : 'chat-history-empty')}
              accessibilityRole={errorText ? 'alert' : 'text'}
              value={errorText ?? 'No chat history found.'}
              style={styles.stateText}
            />
          </>
        )}
      </View>
    );
  }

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
            <ViewChatHistoryIcon width={32} height={32} color={colors.charcoalBaseBlack} />
          </View>
          <CustomText value={preview} numberOfLines={1} style={styles.historyTitle} />
          <View style={styles.chevron}>
            {conversationId === resumingId ? (
              <ActivityIndicator size="small" color={colors.brindleTeal} />
            ) : (
              <RightChevronIcon width={18} height={18} color={colors.charcoalBaseBlack} />
            )}
          </View>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.coreWhite },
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
    color: colors.charcoalBaseBlack,
  },
  chevron: { width: 32, alignItems: 'flex-end' },
  centeredState: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingBottom: 80 },
  stateText: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.greyLight },
});
