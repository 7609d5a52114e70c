import {
  type APIResponse,
  type ApiFailure,
  captureException,
  getErrorMessage,
  handleApiError,
  handleApiSuccess,
  isRequestCanceled,
  type WriteFailure,
  withLoader,
  writeFailureText,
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
    captureException(thrown);
    onError(errorMessage ?? getErrorMessage(thrown));
    return handleApiError(null);
  }
  const { ok, error } = response;
  if (ok || isRequestCanceled(error) || ignoredStatuses.some((status) => status === error?.status)) return response;
  if (error) report(error);
  onError(errorMessage);
  return response;
}

/** Without the service's answer: it may repeat an ID number or allergies. */
const report = ({ message, code, status }: ApiFailure) => captureException({ message, code, status });

/** `couldNot` says what was not done. */
export function showWriteFailure(failure: WriteFailure, couldNot: string) {
  if (failure.state === 'refused') report(failure.error);
  somethingWentWrongModal(writeFailureText(failure, couldNot));
}

/** Without loader or dialog; a failure is still reported. */
export const silently = <Result>(apiCall: () => Promise<APIResponse<Result>>, ignoredStatuses?: number[]) =>
  handleApiCall({ apiCall, ignoredStatuses, showLoader: false, onError: () => {} });

/** The service answers 404 for an empty list. */
export const emptyWhenNotFound = <Result>(response: APIResponse<Result>, empty: NoInfer<Result>) =>
  response.error?.status === 404 ? handleApiSuccess(empty) : response;
