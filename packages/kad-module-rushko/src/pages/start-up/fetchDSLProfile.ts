import { loadIdentityProfile } from 'kad-engine';

/** The profile of the identity service: names, loyalty cards. The shop also opens without it. */
export const fetchDSLProfile = async () => (await loadIdentityProfile()).result ?? undefined;
