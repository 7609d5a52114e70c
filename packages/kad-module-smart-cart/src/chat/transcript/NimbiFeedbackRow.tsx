/*
 * Lets the user rate one answer and sends 1 for a like or 0 for a dislike. The component draws the
 * thumbs; the hook keeps the choice and the pending flag. A choice shows before the service has
 * replied, and is withdrawn if sending fails.
 */
import { logger } from 'kad-engine';
import { selectedState, TouchRoom } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThumbIcon } from '../../icons/chat';
import { getWriteErrorMessage } from '../../service/failures';
import { NimbiApi } from '../../service/NimbiApi';
import { IconButton } from '../../ui/IconButton';

const NIMBI_CHAT_FEEDBACK = { LIKE: 'like', DISLIKE: 'dislike' } as const;
/**
 * Derived from the object's values, so it is `'like' | 'dislike'` and can index `LABELS` directly.
 */
type Feedback = (typeof NIMBI_CHAT_FEEDBACK)[keyof typeof NIMBI_CHAT_FEEDBACK];

const LABELS = { like: 'Like response', dislike: 'Dislike response' };

const getFeedbackScore = (feedback: Feedback) => (feedback === NIMBI_CHAT_FEEDBACK.LIKE ? 1 : 0);

/** Two thumbs; once one is chosen, that one alone. */
export function NimbiFeedbackRow({ chatId }: { chatId: string }) {
  const { selectedFeedback, isPending, handleFeedbackPress } = useNimbiChatFeedbackState(chatId);
  return (
    <View style={[styles.row, isPending && styles.pending]}>
      {(selectedFeedback ? [selectedFeedback] : Object.values(NIMBI_CHAT_FEEDBACK)).map((feedback) => (
        <IconButton
          key={feedback}
          label={LABELS[feedback]}
          testID={`nimbi-chat-feedback-${feedback}`}
          size={36}
          disabled={isPending}
          onPress={() => handleFeedbackPress(feedback)}
          {...selectedState(!!selectedFeedback)}
        >
          <TouchRoom />
          <ThumbIcon variant={feedback} filled={!!selectedFeedback} />
        </IconButton>
      ))}
    </View>
  );
}

function useNimbiChatFeedbackState(chatId: string) {
  // Held only in this component, so a remount shows both thumbs again.
  const [selectedFeedback, setSelectedFeedback] = useState<Feedback>();
  const [isPending, setIsPending] = useState(false);

  async function handleFeedbackPress(feedback: Feedback) {
    // The service has no call that takes a choice back.
    if (feedback === selectedFeedback) return setSelectedFeedback(undefined);
    // Set before the call, so the other thumb disappears at once and the pending state covers the
    // chosen one.
    setSelectedFeedback(feedback);
    setIsPending(true);
    const outcome = await NimbiApi.sendChatEvaluation({ chatId, score: getFeedbackScore(feedback) });
    // Comes before the outcome is judged, so that the thumbs can be pressed again after a failure
    // too.
    setIsPending(false);
    // Being signed out keeps the choice and logs nothing. It is tested first because that outcome
    // is a plain string without a `state`.
    if (outcome === 'signed out' || outcome.state === 'done') return;
    logger.warn('Failed to send Nimbi chat feedback', { error: getWriteErrorMessage(outcome) });
    // Brings both thumbs back, so the user can choose again.
    setSelectedFeedback(undefined);
  }

  return { selectedFeedback, isPending, handleFeedbackPress };
}

const styles = StyleSheet.create({
  // The first thumb lines up with the text above it.
  row: { flexDirection: 'row', gap: 8, marginTop: 8, marginBottom: 12, marginLeft: -8 },
  pending: { opacity: 0.56 },
});
