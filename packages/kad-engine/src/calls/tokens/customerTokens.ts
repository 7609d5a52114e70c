import { getStore } from '../../store/holder';
import type { Tokens } from '../../store/tokens';

/** The access tokens that refreshes have replaced one by one, oldest first; the last is the one they led to. */
let history: string[] = [];

export const currentTokens = (): Tokens =>
  getStore()?.getState().tokens ?? { accessToken: '', refreshToken: '', expiresIn: 0 };

function tokensOfThisSignIn() {
  const { accessToken } = currentTokens();
  return history.at(-1) === accessToken ? history : [accessToken];
}

/** Also true for a token that a caller read before the last refresh. */
export const isCustomerToken = (token: unknown) =>
  typeof token === 'string' && token !== '' && tokensOfThisSignIn().includes(token);

export function storeRefreshedTokens(tokens: Tokens) {
  history = [...tokensOfThisSignIn(), tokens.accessToken];
  getStore()?.getActions().tokens.updateTokens(tokens);
}
