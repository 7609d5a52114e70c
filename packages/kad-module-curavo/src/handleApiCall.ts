import {
  type APIResponse,
  captureException,
  getErrorMessage,
  handleApiError,
  handleApiSuccess,
  isRequestCanceled,
  withLoader,
} from 'kad-engine';
import { somethingWentWrongModal } from './ui/somethingWentWrongModal';

const loaderBannerThemeConfigs = {
  rushkoStandard: { theme: 'rushko' },
  curavoStandard: { theme: 'curavo' },
  curavoCreateProfile: { theme: 'curavo', animation: 'createProfile' },
};
type LoaderType = keyof typeof loaderBannerThemeConfigs;

/** For several steps under one loader. */
export const withPharmacyLoader = <Result>(loaderType: LoaderType, task: () => Promise<Result>) =>
  withLoader(task, { bannerTheme: loaderBannerThemeConfigs[loaderType] });

interface CallOptions<Result> {
  apiCall: () => Promise<APIResponse<Result>>;
  errorMessage?: string;
  onError?: (message?: string) => void;
  showLoader?: boolean;
  /** Failures that are a normal outcome: they are neither reported nor shown. */
  ignoredStatuses?: number[];
  loaderType?: LoaderType;
}

/** Runs a call under the loader, and reports and shows its failure. */
export function handleApiCall<Result>({
  showLoader = true,
  loaderType = 'rushkoStandard',
  ...call
}: CallOptions<Result>): Promise<APIResponse<Result>> {
  return showLoader ? withPharmacyLoader(loaderType, () => run(call)) : run(call);
}

async function run<Result>({
  apiCall,
  errorMessage,
  onError = somethingWentWrongModal,
  ignoredStatuses = [],
}: CallOptions<Result>) {
  let response: APIResponse<Result>;
  try {
    response = await apiCall();
  } catch (thrown) {
    onError(errorMessage ?? getErrorMessage(thrown));
    return handleApiError(null);
  }
  const { ok, error } = response;
  if (ok || isRequestCanceled(error) || ignoredStatuses.some((status) => status === error?.status)) return response;
  // The service's answer is left out: it may repeat an ID number or allergies.
  if (error) captureException({ message: error.message, code: error.code, status: error.status });
  onError(errorMessage);
  return response;
}

/** Without loader or dialog; a failure is still reported. */
export const silently = <Result>(apiCall: () => Promise<APIResponse<Result>>, ignoredStatuses?: number[]) =>
  handleApiCall({ apiCall, ignoredStatuses, showLoader: false, onError: () => {} });

/** The service answers 404 for an empty list. */
export const emptyWhenNotFound = <Result>(response: APIResponse<Result>, empty: NoInfer<Result>) =>
  response.error?.status === 404 ? handleApiSuccess(empty) : response;
