import { testWrites } from 'kad-engine/test-writes';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import * as api from './api';

const road = { purpose: 'signIn', identifier: '+27820000001' } as const;

testWrites(
  api,
  {
    requestPin: {
      args: () => road,
      held: ({ pins }: { pins: object[] }) => pins.length > 0,
      becomes: true,
    },
    checkPin: {
      async args(backend) {
        const sent = await api.requestPin(road);
        const { otp } = await backend.steer<{ otp: string }>('GET', '/local/otp?identifier=0820000001');
        const reference = sent !== 'signed out' && sent.state === 'done' ? api.referenceOf(sent.result) : '';
        return { ...road, otp, reference };
      },
      held: ({ pins }: { pins: object[] }) => pins,
      becomes: [{ isVerified: true }],
      isRefusedAgain: true,
    },
  },
  { startServices: () => backendInProcess(bffService) },
);
