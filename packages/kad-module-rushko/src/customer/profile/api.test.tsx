import { connectToBackend, stopClockAt } from 'kad-engine/testing';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { createDeliveryStore } from '../../testing';
import { customerApi } from './api';

const NALEDI = '+27820000001';

let services: ReturnType<typeof backendInProcess>;
let backend: ReturnType<typeof connectToBackend>;
let customerId: string;

beforeEach(async () => {
  stopClockAt('2026-03-02T10:00:00+02:00');
  createDeliveryStore();
  services = backendInProcess(bffService);
  backend = connectToBackend(services);
  customerId = (await backend.signIn(NALEDI)).uid;
});

afterEach(() => services.close());

test('a day later, two calls share one renewal of the token', async () => {
  jest.setSystemTime(new Date('2026-03-03T10:00:00+02:00'));
  const renewal = backend.holdNext('/api/v2/token');
  const reads = [customerApi.getUser(customerId), customerApi.getUser(customerId)];
  const { deliver } = await renewal;
  expect(backend.callsTo('/customers/')).toHaveLength(0);
  deliver();

  expect((await Promise.all(reads)).map(({ ok }) => ok)).toEqual([true, true]);
  expect(backend.callsTo('/api/v2/token')).toHaveLength(1);
});
