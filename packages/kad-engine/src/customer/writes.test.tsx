/*
 * Hands the customer and communication APIs to the shared write tests, with the local backend's
 * service running in process. Each method under test comes with its arguments, a function that
 * picks the affected part out of a larger object, and the value that part should become.
 */
import type { Consent, ContactPreference } from 'kad-contracts/gateway';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { getStore } from '../store/holder';
import { testWrites } from '../writes/testing';
import { AuthAPI } from './AuthAPI';
import { CommunicationAPI } from './CommunicationAPI';

const mobileNumber = '0820000001';

const typedPin = {
  async args(backend: { steer<Result>(method: string, path: string): Promise<Result> }) {
    // The PIN has to be requested first, because verifying needs the reference from this answer
    // beside the PIN itself.
    const { result } = await AuthAPI.requestOTP(mobileNumber, 'test');
    const { otp } = await backend.steer<{ otp: string }>('GET', `/local/otp?identifier=${mobileNumber}`);
    return { otp, reference: result?.response?.reference ?? '', mobileNumber };
  },
  held: ({ pins }: { pins: object[] }) => pins,
  becomes: [{ isVerified: true }],
  isRefusedAgain: true,
};

testWrites(
  AuthAPI,
  { verifyOTP: typedPin, bffVerifyOTP: typedPin },
  { startServices: () => backendInProcess(bffService) },
);

/**
 * A function, so that the uid is read when the arguments are built and not when the module loads.
 */
const programme = () => ({ uid: getStore()?.getState().auth.uid ?? '', key: 'API_KEY_KUDO_SAVINGS' }) as const;

testWrites(
  CommunicationAPI,
  {
    saveConsents: {
      args: () => ({
        ...programme(),
        consents: [{ consentTemplateId: 'news', consentTemplateVersion: '1', granted: true }],
      }),
      // Counts this template's entries alone: other consents don't matter, while a second 'news'
      // entry would give 2 instead of 1.
      held: ({ consents }: { consents: Record<'kudoSavings', Consent[]> }) =>
        consents.kudoSavings.filter(({ consentTemplateId }) => consentTemplateId === 'news').length,
      becomes: 1,
    },
    saveContactPreferences: {
      args: () => ({ ...programme(), contactPreferences: [{ code: 'SMS', active: false }] }),
      held: ({ contactPreferences }: { contactPreferences: Record<'kudoSavings', ContactPreference[]> }) =>
        contactPreferences.kudoSavings,
      becomes: [{ code: 'SMS', active: false }],
    },
  },
  { startServices: () => backendInProcess(bffService) },
);
