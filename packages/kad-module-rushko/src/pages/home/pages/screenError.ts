import { captureException, logger, scrubSensitiveData } from 'kad-engine';
import { getStoreIds } from '../../../session/storeContexts';
import { deliveryState } from '../../../store';
import { getPageEndpoint } from '../api';

interface FailedLoad {
  errorType: 'request_failed' | 'missing_sections';
  requestPage: number;
  screenId?: string;
  previousSectionsLength: number;
  error: unknown;
}

/** Reports a page that did not load, and gives the reported error. */
export function createMerchandisedScreenError({ error, ...load }: FailedLoad): Error {
  const { storeContexts, serviceOptions } = deliveryState().catalogue;
  const details =
    error instanceof Error
      ? { name: error.name, message: error.message, stack: error.stack, raw: null }
      : { name: null, message: null, stack: null, raw: error ?? null };
  const report = {
    message: 'Merchandised screen load failed',
    type: load.errorType,
    endpoint: getPageEndpoint(load.screenId),
    page: load.requestPage,
    screenId: load.screenId || 'home',
    hasStoreContext: !!storeContexts?.length,
    previousSectionsLength: load.previousSectionsLength,
    selectedServiceOptions: serviceOptions,
    storeIds: getStoreIds(storeContexts),
    error: details,
  };
  // Scrubbed while it still has keys: crash reporting gets it as one text.
  const failure = new Error(JSON.stringify(scrubSensitiveData(report)));
  captureException(failure);
  logger.info(report.message, { type: report.type, screenId: report.screenId });
  return failure;
}
