import type { AllFirstAvailableSlots, FirstAvailableSlots, MainFirstSlotsResponse } from 'kad-contracts/capacity';
import { envConfig } from '../../api/environment';
import { getRequest, queryRequest } from '../../api/requests';
import { query } from '../../api/urls';
import type { serviceOptionId } from '../../serviceOptions';
import type { SlotRequestBody, StoreServiceInfo } from '../../session/storeContexts';

const FIRST_SLOTS = `${envConfig.CAPACITY_BASE_URL}/api/v1/first-slots`;
const asJson = { customHeaders: { 'Content-Type': 'application/json' } };

export const DeliverySlotApi = {
  fetchV1FirstDeliverySlots: (stores: StoreServiceInfo[]) =>
    queryRequest<FirstAvailableSlots>(
      `${envConfig.ORDERS_API_URL}/api/v3/first-delivery-slots?ignoreCarts=true`,
      stores,
    ),

  fetchAllFirstAvailableDeliverySlots: (body: SlotRequestBody) =>
    queryRequest<AllFirstAvailableSlots>(`${FIRST_SLOTS}/all`, body, asJson),

  fetchMainAvailableDeliverySlots: (body: SlotRequestBody) =>
    queryRequest<MainFirstSlotsResponse>(`${FIRST_SLOTS}/main`, body, asJson),

  fetchFirstAvailableDeliverySlots: (storeIds: string[], serviceOptions: serviceOptionId[]) =>
    getRequest<AllFirstAvailableSlots>(
      `${FIRST_SLOTS}${query({ storeIds: storeIds.join(), serviceOptions: serviceOptions.join() })}`,
    ),
};
