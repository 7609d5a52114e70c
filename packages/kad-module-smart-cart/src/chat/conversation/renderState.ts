import { getTextBlockValue, type NimbiChatMessage } from './messages';

export interface TurnProgress {
  chatMessages: NimbiChatMessage[];
  /** From the question to the end of its turn, typing included. */
  isAwaitingStream: boolean;
  isTyping: boolean;
  streamFollowUpPills: string[];
  /** The stream holds a recipe or products, whether the message shows them yet or not. */
  hasStreamedCards: boolean;
}

/** What shows under the latest answer: a loader while it comes, its pills once it is complete. */
export function getNimbiChatRenderState(progress: TurnProgress) {
  const { chatMessages, isAwaitingStream, isTyping, streamFollowUpPills, hasStreamedCards } = progress;
  const answer = chatMessages.filter(({ role }) => role === 'nimbi').at(-1);
  const hasText = !!getTextBlockValue(answer).trim();
  const lacksCards = hasStreamedCards && !answer?.blocks.some(({ type }) => type !== 'text');
  const isComing = isAwaitingStream || isTyping;
  return {
    hasText,
    isComing,
    /** Empty for no loader. The pills are the last event of an answer. */
    loadingPhaseLabel: streamFollowUpPills.length > 0 ? '' : getLoadingPhaseLabel(progress, hasText),
    followUpPills: isComing || lacksCards || streamFollowUpPills.length === 0 ? undefined : streamFollowUpPills,
  };
}

function getLoadingPhaseLabel({ isTyping, isAwaitingStream }: TurnProgress, hasText: boolean) {
  if (isTyping && hasText) return 'Writing...';
  if (!isAwaitingStream) return '';
  return hasText ? 'Working on it...' : 'Thinking...';
}
