import { callPhoneNumber } from 'kad-engine';
import { envConfig } from '../api/environment';

export const callHelpCentre = () => callPhoneNumber(envConfig.helpCenterPhoneNumber);
