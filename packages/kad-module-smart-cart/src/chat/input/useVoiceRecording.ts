/*
 * Ties a `VoiceRecording` to React: permission, recorder, transcription and position updates go
 * in, and its observed status comes out for rendering. A tap begins or commits it. The pan gesture
 * keeps its progress in shared values and passes its verdict to the RN thread, where the recording
 * is committed or cancelled.
 */
import { useIsFocused } from '@react-navigation/native';
import { useSettings } from 'kad-engine';
import { useObserved } from 'kad-engine/slices';
import { audioRecorder } from 'kad-platform/audio-recorder';
import { files } from 'kad-platform/files';
import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { RecordingStatus } from '../../constants';
import { resultOf } from '../../service/failures';
import { NimbiApi } from '../../service/NimbiApi';
import { isText } from '../../service/payload';
import { recordFailure } from '../recordFailure';
import { VoiceRecording } from './VoiceRecording';

export const MAX_RECORDING_MS = 30_000;
export const CANCEL_THRESHOLD = -100;
/**
 * That is -140: the drag may go 40 beyond the point of cancelling, and no further.
 */
const SLIDE_LIMIT = 1.4 * CANCEL_THRESHOLD;
const SLIDE_START = 10;
/** A browser ends a slide of the mouse with a click, which must not begin the next recording. */
const CLICK_AFTER_SLIDE_MS = 100;

async function transcribeAudioMessage(audio: string, format: string) {
  // The service's result is either the transcript itself or an object with a `text`; a missing one
  // counts as an empty transcript.
  const result = resultOf(await NimbiApi.transcribeAudio(audio, format));
  return isText(result) ? result : (result.text ?? '');
}

export type Voice = ReturnType<typeof useVoiceRecording>;

/** A tap starts and stops a recording; a slide to the left throws it away. Keeps its first `onTranscribed`. */
export function useVoiceRecording(onTranscribed: (transcript: string) => void) {
  const { openAppSettings } = useSettings();
  const durationMs = useSharedValue(0);
  const dragX = useSharedValue(0);
  const isSlideActive = useSharedValue(false);
  const slideEndedAt = useSharedValue(0);

  async function ensureMicPermission() {
    if (await audioRecorder.requestPermission()) return true;
    openAppSettings({
      title: 'Microphone Access',
      message: 'Nimbi needs microphone access to record voice messages. Please enable it in Settings.',
      primaryActionText: 'Open Settings',
      secondaryActionText: 'Cancel',
    });
    // The settings dialog is not awaited, so this attempt is refused even if the user then grants
    // access.
    return false;
  }

  // The lazy initialiser builds one recording per mount, so a render in the middle of recording
  // does not replace it.
  const [recording] = useState(
    () =>
      new VoiceRecording({
        maxDurationMs: MAX_RECORDING_MS,
        ensureMicPermission,
        transcribe: transcribeAudioMessage,
        onTranscribed,
        onError: recordFailure,
        onPosition: (positionMs) => durationMs.set(positionMs),
        startRecorder: audioRecorder.start,
        files,
      }),
  );
  const status = useObserved(recording, (state) => state.status);
  const isRecording = status === RecordingStatus.Recording;

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    // The cleanup runs when the screen loses focus and on unmount, so no recording goes on behind
    // another screen.
    return () => void recording.cancel();
  }, [recording, isFocused]);

  const endSlide = (isCanceled: boolean) => (isCanceled ? recording.cancel() : recording.commit());

  const slide = Gesture.Pan()
    .minDistance(SLIDE_START)
    .onStart(() => isSlideActive.set(isRecording))
    .onUpdate(({ translationX }) => {
      // A move to -200 is held at -140. Moves to the right of the start are ignored, so `dragX`
      // keeps its last value.
      if (isSlideActive.get() && translationX < 0) dragX.set(Math.max(translationX, SLIDE_LIMIT));
    })
    .onEnd((_slide, isReleased) => {
      slideEndedAt.set(Date.now());
      // A gesture that ends without a release neither commits nor cancels. At -100 the recording
      // is cancelled, at -99 it is committed.
      if (isSlideActive.get() && isReleased) scheduleOnRN(endSlide, dragX.get() <= CANCEL_THRESHOLD);
    })
    .onFinalize(() => {
      // This runs after `onEnd`, which still needs the flag and the distance; resetting them
      // earlier would lose the verdict.
      isSlideActive.set(false);
      dragX.set(withSpring(0));
    });

  function tap() {
    if (isSlideActive.get() || Date.now() - slideEndedAt.get() < CLICK_AFTER_SLIDE_MS) return;
    // Asks the recording itself, since `status` is only as fresh as the last render.
    if (recording.get().status === RecordingStatus.Recording) recording.commit();
    else recording.begin();
  }

  return { recording, status, isRecording, durationMs, dragX, slide, tap };
}
