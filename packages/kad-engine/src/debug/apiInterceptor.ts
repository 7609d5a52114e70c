import type { APICall, APIResponse } from '../calls/types';
import { navigationRef } from '../navigation/navigationRef';
import type { ApiCallRecord } from './ApiCallRecord';
import { outcomeOf, outcomeOfThrown } from './recordedOutcome';

type Listener = (record: ApiCallRecord) => void;
type Send = (request: APICall) => Promise<APIResponse>;

export const MAX_CALLS = 200;

/** Remembers the last service calls, in memory only. It never changes what a call gives. */
class ApiInterceptor {
  private listeners: Listener[] = [];
  private calls: readonly ApiCallRecord[] = [];
  private callCount = 0;
  private sequence = 0;

  addListener(listener: Listener) {
    this.listeners.push(listener);
  }

  removeListener(listener: Listener) {
    const position = this.listeners.indexOf(listener);
    if (position >= 0) this.listeners.splice(position, 1);
  }

  getListenerCount = () => this.listeners.length;

  getListenerInfo = () => this.listeners.map((_, position) => nameOf(position));

  /** Newest first. */
  getBufferedCalls = () => this.calls;

  clearBuffer() {
    this.calls = [];
  }

  /** Calls under way included. */
  getCallCount = () => this.callCount;

  resetCallCount() {
    this.callCount = 0;
  }

  wrapMakeApiCall(send: Send): Send {
    return async (request) => {
      const start = Date.now();
      const record = this.startRecord(request);
      const end = (outcome: Partial<ApiCallRecord>) =>
        this.notifyListeners({
          ...record,
          duration: Date.now() - start,
          ...outcome,
        });
      try {
        const answer = await send(request);
        end(outcomeOf(answer));
        return answer;
      } catch (thrown) {
        end(outcomeOfThrown(thrown));
        throw thrown;
      }
    };
  }

  /** For calls that the engine did not make. */
  logApiCall(entry: Partial<ApiCallRecord>) {
    const { method = 'GET', url = '', moduleId = '', requestData: data } = entry;
    this.notifyListeners({ ...entry, ...this.startRecord({ method, url, moduleId, data }) });
  }

  testConnection() {
    this.logApiCall({
      method: 'GET',
      url: '/test-connection',
      requestData: { test: true },
      responseData: { success: true, message: 'API interceptor is working!' },
      status: 200,
      duration: 1,
    });
  }

  private startRecord({ method = 'GET', url, moduleId, data }: APICall): ApiCallRecord {
    this.sequence += 1;
    this.callCount += 1;
    const screenName = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
    return {
      id: `api_${this.sequence}`,
      timestamp: new Date(),
      method: method.toUpperCase(),
      url,
      requestData: parsed(data),
      screenName,
      // Route names begin with their package.
      moduleId: moduleId || screenName?.match(/^(.*?)-/)?.[1],
    };
  }

  private notifyListeners(record: ApiCallRecord) {
    this.listeners.forEach((listener, position) => {
      try {
        listener(record);
      } catch (error) {
        console.error(`📡 API Interceptor: Error in ${nameOf(position)}:`, error);
      }
    });
    this.calls = [record, ...this.calls].slice(0, MAX_CALLS);
  }
}

const nameOf = (position: number) => `listener_${position}`;

function parsed(data: unknown) {
  if (typeof data !== 'string') return data;
  try {
    return JSON.parse(data);
  } catch {
    return data;
  }
}

export const apiInterceptor = new ApiInterceptor();

// A developer's console reaches the recorder by these names.
Object.assign(globalThis, {
  __API_INTERCEPTOR__: apiInterceptor,
  __TEST_API_INTERCEPTOR__: () => apiInterceptor.testConnection(),
});
