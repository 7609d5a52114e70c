/** A person in the phone's address book. */
export interface PhoneContact {
  id?: string;
  givenName?: string | null;
  familyName?: string | null;
  /** As they were typed. */
  numbers: string[];
  /** A file on the phone. */
  thumbnailPath?: string | null;
}
