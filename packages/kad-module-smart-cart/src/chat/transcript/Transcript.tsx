/*
 * Draws a conversation as one scrolling column: a disclaimer or the greeting, then the messages,
 * then the loader with its phase label. The observed conversation supplies the state,
 * `getNimbiChatRenderState` derives from it what the active answer shows, and `useNimbiChatScroll`
 * decides where the view stands. Scroll, layout and size events flow back into that hook, which
 * needs them to hold a question at the top or to follow the end. Pressed pills go to the parent,
 * while a recipe is opened through the conversation.
 */
import { useObserved } from 'kad-engine/slices';
import { CustomText, theme } from 'kad-ui-library';
import { useState } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import type { NimbiRecipeCard } from '../../recipe/extractRecipe';
import type { Conversation } from '../conversation/Conversation';
import { getNimbiChatRenderState } from '../conversation/renderState';
import { NimbiChatMessageView } from './NimbiChatMessageView';
import { LoaderLabel, NimbiGreetingArea } from './NimbiGreetingArea';
import { NimbiLoadingResponseIndicator } from './NimbiLoadingResponseIndicator';
import { useNimbiChatScroll } from './useNimbiChatScroll';

/** Of a resumed conversation, and with each scroll to its top. */
const MESSAGES_AT_ONCE = 20;
/** Early enough for the earlier messages to stand before the customer gets there. */
const NEAR_TOP = 600;
/** When earlier ones come above them. Browsers do this by themselves. The first child is the disclaimer. */
const KEEPS_MESSAGES_IN_PLACE = { minIndexForVisible: 1 };

interface TranscriptProps {
  conversation: Conversation;
  onPillPress(pill: string): void;
}

export function Transcript({ conversation, onPillPress }: TranscriptProps) {
  const state = useObserved(conversation, (whole) => whole);
  const { chatMessages, activeNimbiMessageId } = state;
  // These values belong to the active answer alone: below, a message gets the pills and the coming
  // state only if its id is `activeNimbiMessageId`.
  const { hasText, isComing, loadingPhaseLabel, followUpPills } = getNimbiChatRenderState(state);
  const { scrollRef, minContentHeight, ...scroll } = useNimbiChatScroll(state.anchorMessageId);
  const { handleScroll, handleScrollLayout, handleContentSizeChange, handleUserMessageLayout } = scroll;
  // Counts the messages at the front that are not drawn. It is computed from the length at mount:
  // 50 messages start with 30 held back, and two steps bring that to 10 and then 0. Messages
  // appended later leave it alone, so they are drawn at once and none above them disappears.
  const [earlierCount, setEarlierCount] = useState(() => Math.max(0, chatMessages.length - MESSAGES_AT_ONCE));
  const showEarlier = ({ contentOffset }: NativeScrollEvent) => {
    // Several scroll events may come before the next render, so each step subtracts from the
    // newest count. Once it is 0, setting 0 again changes nothing.
    if (contentOffset.y < NEAR_TOP) setEarlierCount((count) => Math.max(0, count - MESSAGES_AT_ONCE));
  };
  const viewFullRecipe = (recipe: NimbiRecipeCard, chatId?: string) => conversation.viewFullRecipe(recipe, chatId);

  // Exactly one element, the disclaimer or the greeting, must come before the messages, since
  // `KEEPS_MESSAGES_IN_PLACE` counts the children from there. Keys made of message ids let earlier
  // messages come in above without remounting those already drawn.
  return (
    <ScrollView
      ref={scrollRef}
      contentContainerStyle={[styles.content, { minHeight: minContentHeight }]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={(event) => {
        handleScroll(event);
        showEarlier(event.nativeEvent);
      }}
      maintainVisibleContentPosition={KEEPS_MESSAGES_IN_PLACE}
      onLayout={handleScrollLayout}
      onContentSizeChange={handleContentSizeChange}
    >
      {chatMessages.length > 0 ? (
        <CustomText
          value={'Nimbi might make mistakes. Using Nimbi means\nyou agree to our Terms of Service.'}
          style={styles.disclaimer}
        />
      ) : (
        <NimbiGreetingArea
          isInitializingChat={state.isInitializingChat}
          greetingMessage={state.greetingMessage}
          promptPills={state.promptPills}
          onPromptPress={onPillPress}
        />
      )}
      {chatMessages.slice(earlierCount).map((message) => (
        <NimbiChatMessageView
          key={message.id}
          message={message}
          isComing={message.id === activeNimbiMessageId && isComing}
          followUpPills={message.id === activeNimbiMessageId ? followUpPills : undefined}
          onFollowUpPillPress={onPillPress}
          onViewFullRecipe={viewFullRecipe}
          onUserMessageLayout={handleUserMessageLayout}
        />
      ))}
      {loadingPhaseLabel !== '' && (
        <View style={[styles.loader, hasText && styles.afterText]}>
          <NimbiLoadingResponseIndicator />
          <LoaderLabel value={loadingPhaseLabel} />
        </View>
      )}
    </ScrollView>
  );
}

/**
 * `flexGrow` lets short content fill the viewport, which the greeting needs to be centred. The -12
 * of `afterText` takes back the container's padding of 12 on the left.
 */
const styles = StyleSheet.create({
  // The last pills scroll clear of the basket's shortcut.
  content: { flexGrow: 1, padding: 12, paddingBottom: 28 },
  disclaimer: {
    marginBottom: 24,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: theme.colors.white,
    opacity: 0.72,
  },
  loader: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  afterText: { marginLeft: -12 },
});
