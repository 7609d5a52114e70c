import { shareText } from 'kad-platform/sharing';
import { listenForSpeech } from 'kad-platform/speech';
import { Button, CustomText } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { Group } from '../Group';

export function SpeechAndSharingPage() {
  const [attempt, setAttempt] = useState(0);
  const [heard, setHeard] = useState('');
  const [outcome, setOutcome] = useState('');

  useEffect(() => {
    if (attempt === 0) return undefined;
    return listenForSpeech('en-ZA', {
      onStart: () => setHeard('Listening …'),
      onPartialResult: (text) => setHeard(`${text} …`),
      onResult: (text) => setHeard(text || 'Nothing was heard'),
      onError: (failure) => setHeard(`Speech recognition: ${failure}`),
    });
  }, [attempt]);

  return (
    <>
      <Group title="Speech recognition">
        <Button title="Listen" onPress={() => setAttempt(attempt + 1)} />
        <CustomText value={heard} />
      </Group>
      <Group title="Sharing a text">
        <Button
          title="Share"
          onPress={() =>
            shareText({ message: 'Milk, bread and eggs' }).then(setOutcome, (error) => setOutcome(String(error)))
          }
        />
        <CustomText value={outcome} />
      </Group>
    </>
  );
}
