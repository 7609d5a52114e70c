/*
 * Collects the calls to the assistant service: suggestions, chat, speech and history. Plain
 * questions go through `askAssistant`, while calls that change something are built with
 * `postToAssistant` and wrapped by `defineWrite` or `fireAndForget`. Chat calls add the shopper's
 * context and promotions to the request and get their answer as an event stream in text form.
 */
import type {
  ChatCompletionRequest,
  ChatEvaluationRequest,
  ChatHistoryPayload,
  ConversationsResponse,
  NewChatRequest,
  TranscriptionResponse,
} from 'kad-contracts/assistant';
import type { NimbiInteraction, NimbiRecommendation, RecommendationsRequest } from 'kad-contracts/suggestions';
import { defineWrite, fireAndForget } from 'kad-engine';
import { getNimbiState } from '../delivery/state';
import { askAssistant, getPromotionalParameters, getShopperContext, postToAssistant } from './request';

const EVENT_STREAM = { accept: 'text/event-stream', responseType: 'text' } as const;

export interface Question {
  query: string;
  image?: { base64: string; mime: string };
  /** Gets each character of the answer once, in pieces that follow the network's packets and not the events. */
  onChunk?(text: string): void;
}

/**
 * A function and not a constant, so each call sends the address, stores and offers of that moment.
 */
const chatContext = (): NewChatRequest => ({
  ...getShopperContext(),
  promotionalParameters: getPromotionalParameters(),
});

/** The service keeps the conversation by customer, so no question names one. */
export const NimbiApi = {
  getRecommendations: (pageNumber: number, request: RecommendationsRequest, signal?: AbortSignal) =>
    askAssistant<NimbiRecommendation>(`/smart-cart/recommendations?page_number=${pageNumber}`, request, { signal }),

  sendInteractions: (interactions: NimbiInteraction[]) =>
    fireAndForget(postToAssistant('/smart-cart/interactions', interactions)),

  /** Gives the conversation that the service keeps, or a greeting. */
  openChat: () => askAssistant<string>('/chat/completions', { ...chatContext(), query: '' }, EVENT_STREAM),

  streamChatCompletion: defineWrite({
    // The image belongs to the subject, so the same words about another picture are another
    // question.
    subject: ({ query, image }: Question) => `${query} ${image?.base64}`,
    send({ query, image, onChunk }) {
      // Drops the prefix of a data URL: 'data:image/png;base64,AAAA' becomes 'AAAA'. Without a
      // comma `indexOf` gives -1, the cut starts at 0 and the whole text stays.
      const request: ChatCompletionRequest = {
        ...chatContext(),
        query,
        image: image && { mime_type: image.mime, data: image.base64.slice(image.base64.indexOf(',') + 1) },
      };
      // Belongs to one send, so every send starts counting at 0.
      let handedOn = 0;
      return postToAssistant<string>('/chat/completions', request, {
        ...EVENT_STREAM,
        onDownloadProgress({ text }) {
          // `text` holds the whole answer so far: 'Hel' and then 'Hello' hand on 'Hel' and 'lo'. A
          // report without new text hands on nothing.
          if (text.length <= handedOn) return;
          const chunk = text.slice(handedOn);
          handedOn = text.length;
          onChunk?.(chunk);
        },
      });
    },
    noLook: 'A question may change the carts, and the conversation compares those',
  }),

  createChatSession: () => askAssistant<string>('/chat/new', chatContext(), EVENT_STREAM),

  sendChatEvaluation: defineWrite({
    // The score is not part of the subject: two ratings of one chat share it.
    subject: ({ chatId }: ChatEvaluationRequest) => chatId,
    send: (evaluation) => postToAssistant('/chat/evaluation', evaluation),
    noLook: 'The service does not tell how an answer was rated',
  }),

  transcribeAudio: (audioData: string, audioFormat: string) =>
    askAssistant<TranscriptionResponse>('/chat/transcribe', { audioData, audioFormat }),

  getChatHistory: (signal?: AbortSignal) =>
    askAssistant<ConversationsResponse>('/chat-history', { userId: getNimbiState().userId }, { signal }),

  resumeChatHistory: (conversationId: string) =>
    askAssistant<ChatHistoryPayload>('/chat-history/resume', { ...getShopperContext(), conversationId }),
};
