import { showFailure, useStoreState, withLoader } from 'kad-engine';
import { validateDOB } from './api';

/** Has the back end compare a date of birth, YYYY-MM-DD, with the customer's record. */
export function useValidateDOB() {
  const accessToken = useStoreState((state) => state.tokens.accessToken);

  /** Undefined when the check failed: the customer has been told, and can retry. */
  return async (birthDate: string, retry: () => void): Promise<boolean | undefined> => {
    const response = await withLoader(() => validateDOB(birthDate, accessToken), { isHandshake: true });
    if (!response.ok) {
      showFailure(response, { retry });
      return undefined;
    }
    // The service sends true as a text too.
    return String(response.result.response?.isMatchingBirthdate) === 'true';
  };
}
