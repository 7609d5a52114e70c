import { addBreadcrumb, captureException, getStore, logger } from 'kad-engine';
import { tokenTails, toSafeError } from '../../api/safeError';
import { getAuthTokensState } from '../../session/signedIn';

type Details = Record<string, unknown>;

const logAt = (level: 'info' | 'error') => (message: string, details?: Details) =>
  logger[level](message, { category: 'auth/SplashScreen', ...sessionDetails(), ...details });

export const log = { info: logAt('info'), error: logAt('error') };

/** Reports what a step threw, without anything that its request carried. */
export function reportException(step: string, thrown: unknown) {
  const safeError = toSafeError(thrown, `${step} failed`);
  addBreadcrumb(`${step} caught exception`, 'SplashScreen', { ...sessionDetails(), error: safeError.message });
  captureException(safeError);
}

function sessionDetails(): Details {
  const { accessToken, refreshToken, expiresIn } = getAuthTokensState() ?? {};
  return { uid: getStore()?.getState().auth.uid, expiresIn, ...tokenTails(accessToken, refreshToken) };
}
