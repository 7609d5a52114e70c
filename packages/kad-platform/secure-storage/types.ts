export interface SecureTextStorage {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** The keys that hold a value. */
  list(): Promise<string[]>;
}
