import { getAppKeyWhenReady } from '../calls/appKeys';
import { getBFFCiamToken, getCiamAccessToken } from '../calls/clientToken';
import { BFF_SERVICE_TICKET, SERVICE_TICKET } from '../calls/endpoints';
import { bearer } from '../calls/headers';
import { makeApiCall } from '../calls/makeApiCall';
import { AppKeys, ENGINE_MODULE_ID } from '../constants';
import type { StoredServiceTicket } from '../store/serviceTicket';

interface TicketAnswer {
  response?: Pick<StoredServiceTicket, 'referenceNumber' | 'hours'>;
}

export const BffAPI = {
  generateServiceTicket: async (data: unknown, accessToken: string) =>
    makeApiCall<TicketAnswer>({
      method: 'POST',
      url: BFF_SERVICE_TICKET,
      moduleId: ENGINE_MODULE_ID,
      headers: { access_token: accessToken, Authorization: bearer(await getBFFCiamToken()) },
      data,
    }),
};

export const ServiceTicketAPI = {
  generateServiceTicket: async (moduleId: string, data: unknown) =>
    makeApiCall<TicketAnswer>({
      method: 'POST',
      url: SERVICE_TICKET,
      moduleId,
      headers: {
        Authorization: bearer(await getCiamAccessToken()),
        'x-api-key': await getAppKeyWhenReady(AppKeys.API_KEY_KUDO_SAVINGS),
      },
      data,
    }),
};
