import type { Action, Thunk } from 'easy-peasy';
import type { StoreModel } from './model';

export interface Tokens {
  accessToken: string;
  refreshToken: string;
  /** When the access token expires, in milliseconds since the epoch; 0 when there is none. */
  expiresIn: number;
}

export interface TokensModel extends Tokens {
  updateTokens: Action<TokensModel, Tokens>;
  resetTokens: Action<TokensModel>;
  refreshTokens: Thunk<TokensModel, void, undefined, StoreModel, Promise<string | null>>;
  refreshBFFToken: Thunk<TokensModel, void, undefined, StoreModel, Promise<string | null>>;
}
