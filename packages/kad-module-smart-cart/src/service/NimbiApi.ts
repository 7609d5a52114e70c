import type {
  ChatCompletionRequest,
  ChatEvaluationRequest,
  ChatHistoryPayload,
  ConversationsResponse,
  NewChatRequest,
  TranscriptionResponse,
} from 'kad-contracts/assistant';
import type { NimbiInteraction, NimbiRecommendation, RecommendationsRequest } from 'kad-contracts/suggestions';
import { fireAndForget, writeCall } from 'kad-engine';
import { getNimbiState } from '../delivery/state';
import { askAssistant, callToAssistant, getPromotionalParameters, getShopperContext, postToAssistant } from './request';

const EVENT_STREAM = { accept: 'text/event-stream', responseType: 'text' } as const;

export interface Question {
  /** Empty, and without a photo, it opens the chat. */
  query: string;
  image?: { base64: string; mime: string };
}

const chatContext = (): NewChatRequest => ({
  ...getShopperContext(),
  promotionalParameters: getPromotionalParameters(),
});

/** The service keeps the conversation by customer, so no question names one. */
export const NimbiApi = {
  getRecommendations: (pageNumber: number, request: RecommendationsRequest, signal?: AbortSignal) =>
    askAssistant<NimbiRecommendation>(`/smart-cart/recommendations?page_number=${pageNumber}`, request, { signal }),

  sendInteractions: (interactions: NimbiInteraction[]) =>
    fireAndForget(writeCall(callToAssistant('/smart-cart/interactions', interactions))),

  /** `onChunk` gets each character once, in pieces that follow the network's packets and not the events. */
  streamChatCompletion({ query, image }: Question, onChunk: (text: string) => void) {
    const request: ChatCompletionRequest = {
      ...chatContext(),
      query,
      image: image && { mime_type: image.mime, data: image.base64.slice(image.base64.indexOf(',') + 1) },
    };
    let handedOn = 0;
    return postToAssistant<string>('/chat/completions', request, {
      ...EVENT_STREAM,
      onDownloadProgress({ text }) {
        if (text.length <= handedOn) return;
        const chunk = text.slice(handedOn);
        handedOn = text.length;
        onChunk(chunk);
      },
    });
  },

  createChatSession: () => askAssistant<string>('/chat/new', chatContext(), EVENT_STREAM),

  sendChatEvaluation: (evaluation: ChatEvaluationRequest) => postToAssistant('/chat/evaluation', evaluation),

  transcribeAudio: (audioData: string, audioFormat: string) =>
    askAssistant<TranscriptionResponse>('/chat/transcribe', { audioData, audioFormat }),

  getChatHistory: (signal?: AbortSignal) =>
    askAssistant<ConversationsResponse>('/chat-history', { userId: getNimbiState().userId }, { signal }),

  resumeChatHistory: (conversationId: string) =>
    askAssistant<ChatHistoryPayload>('/chat-history/resume', { ...getShopperContext(), conversationId }),
};
