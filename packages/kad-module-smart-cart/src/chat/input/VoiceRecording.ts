import type { AudioRecorder, Recording, RecordingProgress } from 'kad-platform/audio-recorder/types';
import type { Files } from 'kad-platform/files/types';
import { RecordingStatus } from '../../constants';
import { ObservableState } from '../ObservableState';

const METERING_FLOOR_DB = -35;
const LEVELS_KEPT = 40;

interface VoiceOptions {
  /** 0 for no limit. */
  maxDurationMs: number;
  ensureMicPermission(): Promise<boolean>;
  transcribe(base64: string, format: string): Promise<string>;
  onTranscribed(transcript: string): void;
  onError(message: string, error: unknown): void;
}

interface Facilities {
  startRecorder: AudioRecorder['start'];
  files: Pick<Files, 'readBase64' | 'remove'>;
  onPosition(positionMs: number): void;
}

/** From 0 to 1. The root lifts quiet speech into view. */
const levelOf = (decibels: number) =>
  Math.sqrt(1 - Math.min(0, Math.max(METERING_FLOOR_DB, decibels)) / METERING_FLOOR_DB);

/** From the tap on the microphone to the transcript. The recorder runs only while the status is Recording. */
export class VoiceRecording extends ObservableState<{ status: RecordingStatus; meteringLevels: number[] }> {
  /** Rises when a recording is begun or abandoned, so that an outdated one changes no status. */
  private attempt = 0;
  /** Resolves when the recorder has started; with nothing when it has not. */
  private recording?: Promise<Recording | undefined>;

  constructor(private readonly options: VoiceOptions & Facilities) {
    super({ status: RecordingStatus.Idle, meteringLevels: [] });
  }

  async begin() {
    if (this.get().status !== RecordingStatus.Idle) return;
    const attempt = ++this.attempt;
    this.enter(RecordingStatus.Requesting);
    const isAllowed = await this.options.ensureMicPermission().catch(this.report('Microphone permission check failed'));
    if (attempt !== this.attempt) return;
    if (!isAllowed) return this.enter(RecordingStatus.Idle);

    this.enter(RecordingStatus.Recording);
    const isRunning = () => attempt === this.attempt && this.get().status === RecordingStatus.Recording;
    this.recording = this.options
      .startRecorder((progress) => isRunning() && this.follow(progress))
      .catch(this.report('Failed to start recording'));
    if (!(await this.recording) && isRunning()) this.enter(RecordingStatus.Idle);
  }

  /** Stops the recorder and has what it heard transcribed. */
  async commit() {
    if (this.get().status !== RecordingStatus.Recording) return;
    const { files, transcribe, onTranscribed } = this.options;
    this.enter(RecordingStatus.Processing);
    const file = await (await this.recording)?.stop().catch(this.report('Failed to stop recording'));
    const audio = file && (await files.readBase64(file).catch(this.report('Failed to read recording')));
    this.remove(file);
    if (audio) {
      this.enter(RecordingStatus.Transcribing);
      await transcribe(audio, 'm4a').then(onTranscribed, this.report('Failed to transcribe audio'));
    }
    this.enter(RecordingStatus.Idle);
  }

  /** Throws the recording away. One that is already on its way to the service goes on. */
  async cancel() {
    const { status } = this.get();
    if (status !== RecordingStatus.Recording && status !== RecordingStatus.Requesting) return;
    this.attempt++;
    this.enter(RecordingStatus.Idle);
    if (status === RecordingStatus.Recording) this.remove(await (await this.recording)?.stop().catch(() => undefined));
  }

  private follow({ positionMs, metering }: RecordingProgress) {
    const { maxDurationMs, onPosition } = this.options;
    onPosition(positionMs);
    if (metering !== undefined) {
      this.update({ meteringLevels: [...this.get().meteringLevels, levelOf(metering)].slice(-LEVELS_KEPT) });
    }
    if (maxDurationMs > 0 && positionMs >= maxDurationMs) this.commit();
  }

  /** Levels and time start afresh with a recording: the former ones stay while their overlay fades. */
  private enter(status: RecordingStatus) {
    if (status !== RecordingStatus.Recording) return this.update({ status });
    this.options.onPosition(0);
    this.update({ status, meteringLevels: [] });
  }

  private remove(file: string | undefined) {
    if (file) this.options.files.remove(file).catch(() => {});
  }

  private report(message: string) {
    return (error: unknown) => void this.options.onError(message, error);
  }
}
