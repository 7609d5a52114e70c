import { type Action, action } from 'easy-peasy';

export interface Tokens {
  accessToken: string;
  refreshToken: string;
  /** When the access token expires, in milliseconds since the epoch; 0 when there is none. */
  expiresIn: number;
}

export interface TokensModel extends Tokens {
  updateTokens: Action<TokensModel, Tokens>;
  resetTokens: Action<TokensModel>;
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
};
