/*
 * Loads the list of earlier chats and resumes the one that is chosen. A successful resume leads to
 * the chat route with the service's answer as a parameter, unless the customer has meanwhile gone
 * to some other screen. Failures of either request are recorded as breadcrumbs and reach the view
 * as a single `errorText`.
 */
import { useNavigation } from '@react-navigation/native';
import type { Conversation, ConversationsResponse } from 'kad-contracts/assistant';
import { addBreadcrumb, getCurrentRouteName, safeNavigate, useLoad, useSendOnce } from 'kad-engine';
import { useState } from 'react';
import { NimbiApi } from '../service/NimbiApi';
import { asList } from '../service/payload';

const CHAT_ROUTE = 'module-smart-cart-NimbiChat';

export function useChatHistory() {
  const navigation = useNavigation();
  const [resumingId, setResumingId] = useState<string>();
  const [hasResumeFailed, setHasResumeFailed] = useState(false);

  const { data, isLoading, failure } = useLoad(['chatHistory'], ({ signal }) => NimbiApi.getChatHistory(signal), {
    onFailure: () =>
      addBreadcrumb('Failed to load Nimbi chat history', 'ChatHistory', { error: 'Failed to load chat history' }),
  });

  const { send: resume } = useSendOnce(async (_attempt, conversationId: string) => {
    setResumingId(conversationId);
    const response = await NimbiApi.resumeChatHistory(conversationId);
    // Cleared before the result is examined, so that the rows are unlocked after a refusal as well
    // as after a success.
    setResumingId(undefined);
    if (!response.ok) {
      const error = 'Failed to resume chat history';
      addBreadcrumb('Failed to resume Nimbi chat history', 'ChatHistory', { conversationId, error });
      return setHasResumeFailed(true);
    }
    // The service now continues this conversation, so a customer who has gone back to the chat must see it too.
    if (!navigation.isFocused() && getCurrentRouteName() !== CHAT_ROUTE) return;
    // A bare list is not taken as a resumed conversation: the chat then opens with an undefined
    // payload.
    safeNavigate(CHAT_ROUTE, { resumedChatHistoryPayload: asList(response.result) ? undefined : response.result });
  });

  const loadError = failure && 'Unable to load chat history. Please try again.';
  return {
    conversations: conversationsIn(data),
    isLoading,
    errorText: hasResumeFailed ? 'Unable to open this chat. Please try again.' : loadError,
    resumingId,
    resume,
  };
}

/** The answer is the list itself, or holds it under one of two names. */
function conversationsIn(answer: ConversationsResponse = {}) {
  // The first list found wins, in this order: `{ data: [chat] }` gives `[chat]`, and an answer
  // without a list gives an empty one, which the screen shows as no history.
  const list = [answer, answer.conversations, answer.data].map(asList).find(Boolean) ?? [];
  // Empty entries are dropped, because the view destructures each conversation and would throw on
  // null.
  return list.filter(Boolean) as Conversation[];
}
