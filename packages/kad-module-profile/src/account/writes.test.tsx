import type { CustomerProfile } from 'kad-contracts/customer';
import { testWrites } from 'kad-engine/test-writes';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { loyaltyService } from 'local-backend/src/loyalty/service';
import { paymentsService } from 'local-backend/src/payments/service';
import { currentSession } from '../session';
import { ProfileApi } from './api';

const target = { type: 'SMS', identifier: '+27820000001' } as const;
const pinRequest = { target: { ...target, targetIsVerified: false }, action: 'verify' } as const;

testWrites(
  ProfileApi,
  {
    uploadProfilePicture: {
      args() {
        const { accessToken, uid } = currentSession();
        const image = btoa('\x89PNG\r\n\x1a\n');
        return {
          record: { identifier: uid },
          accessToken,
          data: { image, contentType: 'image/png', fileName: 'Profile Image' },
        };
      },
      held: ({ customer }: { customer: CustomerProfile }) => !!customer.profilePicture,
      becomes: true,
    },
    generateOTP: {
      args: () => pinRequest,
      held: ({ pins }: { pins: object[] }) => pins.length > 0,
      becomes: true,
    },
    verifyOTP: {
      async args(backend) {
        const sent = await ProfileApi.generateOTP(pinRequest);
        const { otp } = await backend.steer<{ otp: string }>('GET', '/local/otp?identifier=0820000001');
        const reference = sent !== 'signed out' && sent.state === 'done' ? sent.result.reference : undefined;
        return { target: { ...target, reference: reference ?? '' }, otp };
      },
      held: ({ pins }: { pins: object[] }) => pins,
      becomes: [{ isVerified: true }],
      isRefusedAgain: true,
    },
    UpdateCustomerDetails: {
      args() {
        const { accessToken, profile } = currentSession();
        const { lastName = '', mobileNumber = '', email = '' } = profile;
        return { accessToken, details: { firstName: 'Nali', lastName, mobileNumber, email } };
      },
      held: ({ customer }: { customer: CustomerProfile }) => customer.firstName,
      becomes: 'Nali',
    },
  },
  { startServices: () => backendInProcess(bffService, paymentsService, loyaltyService) },
);
