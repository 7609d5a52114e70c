/*
 * Takes `VoiceRecording` from permission to transcript on a fake phone, through cancelling,
 * overlapping attempts and a failure at each step. The fake counts what is still on or left
 * behind.
 */
import type { RecordingProgress } from 'kad-platform/audio-recorder/types';
import { VoiceRecording } from './VoiceRecording';

type Options = ConstructorParameters<typeof VoiceRecording>[0];

/**
 * Immediates run after pending promise callbacks, so chains of resolved promises are through by
 * then.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));
const fail = () => Promise.reject(new Error('broken'));

/**
 * `microphones` and `files` rise at the start and fall on stopping and removing, so 0 means that
 * nothing is left. The `changes` come last and can replace any option.
 */
function phone(changes: Partial<Options> = {}) {
  const seen = { microphones: 0, files: 0, transcripts: [] as string[], errors: [] as string[] };
  let report = (_progress: RecordingProgress) => {};
  const voice = new VoiceRecording({
    maxDurationMs: 30_000,
    ensureMicPermission: async () => true,
    async startRecorder(onProgress) {
      report = onProgress;
      seen.microphones++;
      seen.files++;
      // The microphone already counts while the start is pending, which leaves a gap to cancel in.
      await settle();
      return {
        async stop() {
          seen.microphones--;
          return 'file';
        },
      };
    },
    files: { readBase64: async () => 'AAAA', remove: async () => void seen.files-- },
    transcribe: async (audio, format) => `${audio} as ${format}`,
    onTranscribed: (text) => seen.transcripts.push(text),
    onError: (message) => seen.errors.push(message),
    onPosition() {},
    ...changes,
  });
  // Wrapped, because `report` is replaced when the recorder starts; returned directly, it would
  // remain the empty one.
  return { voice, seen, report: (progress: RecordingProgress) => report(progress) };
}

const NOTHING = { microphones: 0, files: 0, transcripts: [], errors: [] };

test('a recording keeps its last 40 levels, ends by itself at the limit and leaves no file', async () => {
  const { voice, seen, report } = phone();
  await voice.begin();
  // Of 50 levels the last 40 stay. -60 lies below the floor of -35 and gives 0; -8.75 is a quarter
  // of the floor, so √(1 - 0.25) ≈ 0.866; 3 is capped at 0 decibels and gives 1.
  for (const metering of [...Array(48).fill(-60), -8.75, 3]) report({ positionMs: 1000, metering });
  expect(voice.get().meteringLevels).toEqual([...Array(38).fill(0), expect.closeTo(0.866), 1]);
  report({ positionMs: 30_000 });
  // The report before has already begun the commit, so this one must not bring a second
  // transcript.
  report({ positionMs: 30_100 });
  await settle();
  expect([voice.get().status, seen]).toEqual(['idle', { ...NOTHING, transcripts: ['AAAA as m4a'] }]);
});

test('a recording that is thrown away while the recorder starts leaves nothing on', async () => {
  const { voice, seen } = phone();
  voice.begin();
  await settle();
  expect(seen.microphones).toBe(1);
  // The start is still pending here, so `cancel` has to wait for the recorder before it can stop
  // it.
  await voice.cancel();
  expect([voice.get().status, seen]).toEqual(['idle', NOTHING]);
});

test('of two permission questions only the newer one counts', async () => {
  const answers: ((isAllowed: boolean) => void)[] = [];
  const { voice, seen } = phone({ ensureMicPermission: () => new Promise((answer) => answers.push(answer)) });
  const first = voice.begin();
  voice.cancel();
  const second = voice.begin();
  // The older question is granted too, but its attempt is outdated and must start no recorder.
  for (const answer of answers) answer(true);
  await Promise.all([first, second]);
  expect([voice.get().status, seen.microphones]).toEqual(['recording', 1]);
});

// A refusal is no error and reports nothing. A failed removal is silent too, so the reading row
// expects one message; `files` is not compared, since that file stays.
test.each<[string[], Partial<Options>]>([
  [[], { ensureMicPermission: async () => false }],
  [['Microphone permission check failed'], { ensureMicPermission: fail }],
  [['Failed to start recording'], { startRecorder: fail }],
  [['Failed to stop recording'], { startRecorder: async () => ({ stop: fail }) }],
  [['Failed to read recording'], { files: { readBase64: fail, remove: fail } }],
  [['Failed to transcribe audio'], { transcribe: fail }],
])('a failure reported as %j ends idle, with the microphone off', async (errors, changes) => {
  const { voice, seen } = phone(changes);
  await voice.begin();
  await voice.commit();
  expect(voice.get().status).toBe('idle');
  expect(seen).toMatchObject({ microphones: 0, transcripts: [], errors });
});
