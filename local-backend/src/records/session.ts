/** One pair of a customer's tokens. A refresh adds a pair; the old access token goes on until it ends. */
export interface Session {
  uid: string;
  /** Shared by all pairs that grew out of one sign-in. */
  signIn: string;
  accessToken: string;
  /** Null once it has been used. */
  refreshToken: string | null;
  endsAt: number;
}
