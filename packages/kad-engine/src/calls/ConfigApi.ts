import { ENGINE_MODULE_ID } from '../constants';
import type { TokenAnswer } from './AuthAPI';
import { getAuthApiKeyWhenReady } from './appKeys';
import { getBFFCiamToken, getCiamAccessToken } from './clientToken';
import { BFF_REFRESH_TOKEN, REFRESH_TOKEN } from './endpoints';
import { bearer } from './headers';
import { makeApiCall } from './makeApiCall';

export const ConfigApi = {
  /** A copy: who fills the sections must not change the engine's own. */
  getProfileAccordionItems: async () => {
    // Its drawings would come with every call otherwise.
    const { accordionItems } = await import('../core/accordionItems');
    const result = accordionItems.map((section) => ({ ...section, children: [...section.children] }));
    return { ok: true as const, result, error: null };
  },

  getCiamToken: getCiamAccessToken,
  getBFFCiamToken,

  getNewRefreshAndAccessToken: async (refreshToken: string) =>
    makeApiCall<TokenAnswer>({
      url: `${REFRESH_TOKEN}=${encodeURIComponent(refreshToken)}`,
      moduleId: ENGINE_MODULE_ID,
      headers: {
        Authorization: bearer(await getCiamAccessToken()),
        'x-api-key': await getAuthApiKeyWhenReady(),
        Expires: '0',
      },
    }),

  getBFFRefreshAndAccessToken: async (accessToken: string, refreshToken: string) =>
    makeApiCall<TokenAnswer>({
      method: 'POST',
      url: BFF_REFRESH_TOKEN,
      moduleId: ENGINE_MODULE_ID,
      headers: { Authorization: bearer(await getCiamAccessToken()) },
      data: { accessToken, refreshToken },
    }),
};
