import { type ApiFailed, failureText, isRequestCanceled, showToast, ToastyType } from 'kad-engine';

export function showFailureToast(failure: ApiFailed) {
  if (!isRequestCanceled(failure.error)) showToast({ type: ToastyType.Error, message: failureText(failure) });
}
