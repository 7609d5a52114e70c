import type { FastifyInstance } from 'fastify';
import type { PinTarget } from '../records/pin';
import { refuse } from '../refuse';
import type { State } from '../state/state';
import { withEmail, withIdentity, withMobile } from './accounts';
import { mobileNumber } from './numbers';
import { checkPin, type PinAnswer, sendPin } from './pins';
import { signIn } from './sessions';

/** The calls before a customer is signed in; the gateway and the back end for the front end both answer them. */
export function signInRoutes(server: FastifyInstance, state: State) {
  server.get('/users/verify', async ({ headers }) => {
    const { mobilenumber, idnumber, email } = headers;
    // Registration asks for an ID or an e-mail address, and leaves the other one empty.
    const asked = idnumber === undefined ? undefined : String(idnumber || email || '');
    const customer =
      asked === undefined
        ? withMobile(state, mobileNumber(String(mobilenumber ?? '')))
        : (withIdentity(state, asked) ?? withEmail(state, asked));
    return { response: { result: Boolean(customer), uid: customer?.uid } };
  });

  server.get<{ Querystring: { mobileNumber?: string } }>('/users/loginbymobile', async ({ query }) => {
    const identifier = mobileNumber(query.mobileNumber);
    if (!withMobile(state, identifier)) refuse(404, 'Customer not found');
    return { response: { reference: sendPin(state, { type: 'SMS', identifier }) } };
  });

  server.get<{ Querystring: { query?: string } }>('/users/login', async ({ query: { query: identifier = '' } }) => {
    if (!withEmail(state, identifier)) refuse(404, 'Customer not found');
    return { response: { reference: sendPin(state, { type: 'EMAIL', identifier }) } };
  });

  server.post<{ Body: { target: PinTarget } }>('/otp/generate', async ({ body }) => {
    if (!body?.target?.identifier) refuse(400, 'A number is needed');
    return { reference: sendPin(state, body.target) };
  });

  server.post<{ Body: PinAnswer }>('/otp/verify', async ({ body }) => {
    checkPin(state, body);
    return { response: { verified: true } };
  });

  server.post<{ Body: PinAnswer }>('/otp/loginbymobile/verify', async ({ body }) => {
    checkPin(state, body);
    const { type, identifier } = body.target;
    const customer = type === 'EMAIL' ? withEmail(state, identifier) : withMobile(state, identifier);
    if (!customer) return refuse(404, 'Customer not found');
    return { response: signIn(state, customer.uid) };
  });
}
