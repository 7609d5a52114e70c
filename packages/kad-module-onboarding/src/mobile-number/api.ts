import type { UserExistsResponse } from 'kad-contracts/gateway';
import { makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { signInService } from '../services';

/** Does an account hold this number? */
export function verifyCell(mobileNumber: string) {
  const service = signInService();
  return makeApiCall<UserExistsResponse>({
    url: `${service.base}/users/verify`,
    moduleId: MODULE_ID,
    headers: { ...service.headers('KudoSavings'), mobileNumber },
  });
}
