export interface PickedDocument {
  uri: string;
  name?: string | null;
  mimeType?: string | null;
  /** Bytes. */
  size?: number | null;
}
