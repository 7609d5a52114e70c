/*
 * Fetches the customer's new tokens and the sections of the profile page. Both refresh calls
 * identify the app by a client token and go straight to `sendCall`, without the live-token step of
 * `callService`, as a live token is what they are meant to bring.
 */
import type { TokensResponse } from 'kad-contracts/gateway';
import { ENGINE_MODULE_ID } from '../../constants';
import { getAuthApiKeyWhenReady } from '../config/loadAppConfig';
import { BFF_REFRESH_TOKEN, REFRESH_TOKEN } from '../endpoints';
import { bearer } from '../headers';
import { sendCall } from '../sendCall';
import { getBFFCiamToken, getCiamAccessToken } from './clientToken';

export const ConfigApi = {
  /** A copy, so that a caller who fills the sections leaves the engine's own unchanged. */
  getProfileAccordionItems: async () => {
    // Imported late: the sections' icons would otherwise load with the call layer.
    const { accordionItems } = await import('../../core/accordionItems');
    // The list, its sections and their `children` lists are new; the entries in `children` are
    // still shared.
    const result = accordionItems.map((section) => ({ ...section, children: [...section.children] }));
    return { ok: true as const, result, error: null };
  },

  getCiamToken: getCiamAccessToken,
  getBFFCiamToken,

  // Encoding keeps a token such as "a+b" intact, as "a%2Bb". The header values are promises that
  // `sendCall` awaits; if one turns out empty, the request is not sent and the refresh gets a
  // failed response.
  getNewRefreshAndAccessToken: (refreshToken: string) =>
    sendCall<TokensResponse>({
      url: `${REFRESH_TOKEN}=${encodeURIComponent(refreshToken)}`,
      moduleId: ENGINE_MODULE_ID,
      headers: {
        Authorization: bearer(getCiamAccessToken()),
        'x-api-key': getAuthApiKeyWhenReady(),
        Expires: '0',
      },
    }),

  // Here the tokens travel in the body, so the address needs no encoding.
  getBFFRefreshAndAccessToken: (accessToken: string, refreshToken: string) =>
    sendCall<TokensResponse>({
      method: 'POST',
      url: BFF_REFRESH_TOKEN,
      moduleId: ENGINE_MODULE_ID,
      headers: { Authorization: bearer(getCiamAccessToken()) },
      data: { accessToken, refreshToken },
    }),
};
