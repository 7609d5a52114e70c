export const PROGRESS_INTERVAL_MS = 100;

export interface RecordingProgress {
  positionMs: number;
  /** Decibels; 0 is the loudest. */
  metering?: number;
}

export interface Recording {
  /** Switches the microphone off and gives the file, which the caller removes. No progress is reported after the call. */
  stop(): Promise<string | undefined>;
}

export interface AudioRecorder {
  /** Asks the customer only while the answer is open. */
  requestPermission(): Promise<boolean>;
  start(onProgress: (progress: RecordingProgress) => void): Promise<Recording>;
}
