import type { PushMessage } from 'kad-platform/push/types';

type Data = Record<string, unknown>;

export interface INotificationMessage {
  title?: string;
  message?: string;
  screenId?: string;
  moduleId?: string;
  params?: Data;
  /** The customer pressed it outside the app: its screen opens without a dialog. */
  isBackground: boolean;
}

/** What the app does with a push message; nothing for one that says and opens nothing, or that can't be read. */
export function toQueueItem(received: PushMessage, isBackground: boolean): INotificationMessage | undefined {
  const { title, body } = received.notification ?? {};
  try {
    const { data } = received;
    const route = typeof data?.data === 'string' ? recordIn(data.data) : data;
    const { moduleId, screenId, params } = route ?? {};
    if (!route || !(moduleId || screenId || title || body)) return undefined;
    return {
      title,
      message: body,
      screenId: textOf(screenId),
      moduleId: textOf(moduleId),
      params: typeof params === 'string' ? recordIn(params) : (params as Data | undefined),
      isBackground,
    };
  } catch {
    return undefined;
  }
}

/** The marketing service hands over one flat record. */
export function toMarketingItem({ screenId, moduleId, ...params }: Data): INotificationMessage {
  return { screenId: textOf(screenId), moduleId: textOf(moduleId), params, isBackground: true };
}

/** The route that an item opens; nothing when it names none. */
export function routeOf({ moduleId, screenId, params }: INotificationMessage) {
  if (!moduleId || !screenId) return undefined;
  const order = params?.orderGroupId === '' && {
    orderGroupId: (params.params as Data | undefined)?.orderGroupId ?? '',
  };
  const complete = params && { ...params, ...order };
  return {
    name: `${moduleId}-${screenId}`,
    params: screenId === 'PagesScreen' ? { screenId: params?.merchandiseId, ...complete } : complete,
  };
}

const recordIn = (json: string): Data | undefined => {
  const value = JSON.parse(json);
  return typeof value === 'object' && value !== null ? value : undefined;
};

const textOf = (value: unknown) => (value ? String(value) : undefined);
