import type { TicketResponse } from 'kad-contracts/gateway';
import { getAppKeyWhenReady } from '../calls/config/loadAppConfig';
import { BFF_SERVICE_TICKET, SERVICE_TICKET } from '../calls/endpoints';
import { bearer } from '../calls/headers';
import { getBFFCiamToken, getCiamAccessToken } from '../calls/tokens/clientToken';
import { AppKeys, ENGINE_MODULE_ID } from '../constants';
import { writeCall } from '../writes/writeCall';

export const BffAPI = {
  generateServiceTicket: (data: unknown, accessToken: string) =>
    writeCall<TicketResponse>({
      method: 'POST',
      url: BFF_SERVICE_TICKET,
      moduleId: ENGINE_MODULE_ID,
      headers: { access_token: accessToken, Authorization: bearer(getBFFCiamToken()) },
      data,
    }),
};

export const ServiceTicketAPI = {
  generateServiceTicket: (moduleId: string, data: unknown) =>
    writeCall<TicketResponse>({
      method: 'POST',
      url: SERVICE_TICKET,
      moduleId,
      headers: {
        Authorization: bearer(getCiamAccessToken()),
        'x-api-key': getAppKeyWhenReady(AppKeys.API_KEY_KUDO_SAVINGS),
      },
      data,
    }),
};
