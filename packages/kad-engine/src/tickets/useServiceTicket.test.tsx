import { act, renderHook } from '@testing-library/react-native';
import { createTestStore, inStore, playServices } from '../testing';
import { useServiceTicket } from './useServiceTicket';

const input = { subject: 'Number in use', content: 'Linked to another customer', mobileNumber: '0820000001' };

function setUp() {
  const store = createTestStore();
  let issued = 0;
  const services = playServices({
    '/token/dsl': () => ({ data: { access_token: 'client' } }),
    '/servicetickets': () => ({ data: { response: { referenceNumber: `T${++issued}`, hours: 24 } } }),
  });
  const { result } = renderHook(useServiceTicket, { wrapper: inStore(store) });
  const raise = async (changes: Partial<typeof input> & { inputedData?: object } = {}) => {
    await act(() => result.current.generateServiceTicket('test', { ...input, ...changes }));
    return result.current.serviceTicket?.referenceNumber;
  };
  return { store, services, raise };
}

test('a case is raised once a day for each person and subject', async () => {
  const { store, raise } = setUp();
  expect(await raise()).toBe('T1');
  expect(await raise()).toBe('T1');
  expect(await raise({ mobileNumber: '0820000002' })).toBe('T2');
  store.getActions().auth.setUserProfile({ uuid: 'uuid-1' });
  expect(await raise()).toBe('T3');
  expect(await raise({ mobileNumber: '0820000003' })).toBe('T3');
  expect(await raise({ subject: 'E-mail in use' })).toBe('T4');
  jest.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000, doNotFake: ['setTimeout', 'nextTick', 'setImmediate'] });
  expect(await raise({ subject: 'E-mail in use' })).toBe('T5');
  jest.useRealTimers();
});

test('the former customer service reads the context from the text', async () => {
  const { services, raise } = setUp();
  await raise({ inputedData: { dateOfBirth: '1990-01-02', mobile: '0820000001' } });
  const [call] = services.callsTo<{ message: { content: string } }>('/servicetickets');
  expect(call?.data).toMatchObject({ domain: { referenceTypes: [{ value: '123123123' }] } });
  const [start, context = ''] = (call?.data.message.content ?? '').split(`\n  \n${' '.repeat(18)}`);
  expect(start).toBe(`\n${' '.repeat(18)}Linked to another customer`);
  expect(context.slice(context.lastIndexOf('\n'))).toBe(`\n${' '.repeat(14)}`);
  expect(JSON.stringify(JSON.parse(context).inputedData)).toBe(
    '{"mobile":"0820000001","idNumber":"","passportNumber":"","email":"","dateOfBirth":"1990-01-02","name":"","surname":""}',
  );
});
