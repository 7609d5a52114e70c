import { type Action, action, type Thunk, thunk } from 'easy-peasy';
import { refreshTokens } from '../calls/refreshTokens';
import type { StoreModel } from './model';

export interface Tokens {
  accessToken: string;
  refreshToken: string;
  /** When the access token expires, in milliseconds since the epoch; 0 when there is none. */
  expiresIn: number;
}

/** Gives the new access token, or null. `isIssuerKnown`: the caller has just asked which service issues tokens. */
type Refresh = Thunk<
  TokensModel,
  { isIssuerKnown: boolean } | undefined,
  undefined,
  StoreModel,
  Promise<string | null>
>;

export interface TokensModel extends Tokens {
  updateTokens: Action<TokensModel, Tokens>;
  resetTokens: Action<TokensModel>;
  refreshTokens: Refresh;
  refreshBFFToken: Refresh;
}

const noTokens: Tokens = { accessToken: '', refreshToken: '', expiresIn: 0 };

export const tokens: TokensModel = {
  ...noTokens,
  updateTokens: action((state, { accessToken, refreshToken, expiresIn }) => {
    Object.assign(state, { accessToken, refreshToken, expiresIn });
  }),
  resetTokens: action((state) => {
    Object.assign(state, noTokens);
  }),
  refreshTokens: thunk((_actions, options) => refreshTokens('gateway', options?.isIssuerKnown)),
  refreshBFFToken: thunk((_actions, options) => refreshTokens('bff', options?.isIssuerKnown)),
};
