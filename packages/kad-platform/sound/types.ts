/** What importing a sound file gives: an asset's number on phones, an address in browsers. */
export type SoundFile = number | string;

export interface Sound {
  /** From its start, also while it still plays. */
  play(): Promise<void>;
  release(): void;
}
