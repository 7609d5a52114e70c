import { useStoreState, withLoader } from 'kad-engine';
import { validateDOB } from './api';

/** Has the back end compare a date of birth, YYYY-MM-DD, with the customer's record. A failed check is no match. */
export function useValidateDOB() {
  const accessToken = useStoreState((state) => state.tokens.accessToken);
  return async (birthDate: string) => {
    const response = await withLoader(() => validateDOB(birthDate, accessToken), { isHandshake: true });
    return {
      isMatchingBirthdate: isTrue(response.result?.response?.isMatchingBirthdate),
      isMigrationProfile: isTrue(response.result?.response?.isMigrationProfile),
    };
  };
}

const isTrue = (value: boolean | string | undefined) => value === true || value === 'true';
