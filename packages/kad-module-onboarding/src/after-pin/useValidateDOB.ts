import { useStoreState, withLoader } from 'kad-engine';
import { validateDOB } from '../api/accounts';

/** Has the back end compare a date of birth, YYYY-MM-DD, with the customer's record. A failed check is no match. */
export function useValidateDOB() {
  const accessToken = useStoreState((state) => state.tokens.accessToken);
  return async (birthDate: string) => {
    const answer = await withLoader(() => validateDOB(birthDate, accessToken), { isHandshake: true });
    return {
      isMatchingBirthdate: isTrue(answer.result?.response?.isMatchingBirthdate),
      isMigrationProfile: isTrue(answer.result?.response?.isMigrationProfile),
    };
  };
}

const isTrue = (value: boolean | string | undefined) => value === true || value === 'true';
