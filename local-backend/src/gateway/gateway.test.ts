/*
 * Tests the gateway through calls to a test backend: PINs and sign-in, keys and tokens, changes to
 * an account, and registration. The helpers cover the steps that many tests share, such as asking
 * for a PIN, entering it and reading the user. PINs are read back from a local route, since no
 * message reaches a phone. Time and token expiry are steered rather than waited for, so the order
 * of the steps within a test matters.
 */
import { createKeyPair } from 'kad-platform/key-exchange/index.web';
import { bffService } from '../bff/service';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '../core/durations';
import { orderingServices } from '../orderingServices';
import { type Headers, testBackend } from '../testing';
import { BRAND } from './paths';

const backend = testBackend(bffService, ...orderingServices);
const naledi = '+27820000001';

/**
 * Signing in, refreshing and reading the user go with this key; the general PIN calls,
 * registration and the check of a number go with the one below. The change of an account is called
 * with either.
 */
const identityCall = () => ({ ...backend.asApp(), ...backend.withKey('TEST_KEY') });
const loyaltyCall = () => ({ ...backend.asApp(), ...backend.withKey('API_KEY_KUDO_SAVINGS') });

/**
 * Returns the reference from the answer and the PIN that was sent. Both are needed, because a PIN
 * is entered together with its reference.
 */
async function askForPin(mobile = naledi) {
  const asked = await backend.call('GET', `${BRAND}/users/loginbymobile?mobileNumber=${mobile}`, {
    headers: identityCall(),
  });
  const sent = await backend.call('GET', `/local/otp?identifier=${mobile}`);
  return { reference: asked.body.response.reference, otp: sent.body.otp as string };
}

/**
 * The given target is spread last, so a test can override the type or the number. The whole result
 * of askForPin can be passed too: the PIN being tried is the separate otp beside the target.
 */
const enterPin = (otp: string, target: { reference: string; identifier?: string; type?: string }) =>
  backend.call('POST', `${BRAND}/otp/loginbymobile/verify`, {
    headers: identityCall(),
    body: { target: { type: 'SMS', identifier: naledi, ...target }, otp },
  });

async function signIn(mobile = naledi) {
  const { otp, reference } = await askForPin(mobile);
  return (await enterPin(otp, { reference, identifier: mobile })).body.response;
}

/**
 * Proves that someone holds a number without signing in, which changeUser asks for before it takes
 * a new number. It asserts nothing itself; a failure would show up later as a 403.
 */
async function provesNumber(identifier: string) {
  const target = { type: 'SMS', identifier };
  const post = (path: string, body: object) => backend.call('POST', BRAND + path, { headers: loyaltyCall(), body });
  const { reference } = (await post('/otp/generate', { target })).body;
  const { otp } = (await backend.call('GET', `/local/otp?identifier=${identifier}`)).body;
  await post('/otp/verify', { target: { ...target, reference }, otp });
}

/**
 * The customer's token travels in its own header, access_token, beside the headers that identify
 * the app.
 */
const readUser = (token: string) =>
  backend.call('GET', `${BRAND}/users`, { headers: { ...identityCall(), access_token: token } });

/**
 * Here the bearer is the shop's profile token, and the customer's token is the last part of the
 * path.
 */
const readProfile = (uid: string, token: string) =>
  backend.call('GET', `/customer/customers/${uid}/customer-profile/v2/${token}`, {
    headers: { authorization: `Bearer ${backend.shop.keys.PROFILE_TOKEN}` },
  });

test('the app gets the keys sealed for its own key pair', async () => {
  const { publicKey, decrypt } = await createKeyPair();
  const { body } = await backend.call('POST', '/bff/api/v1/config/channel/super-app/', {
    body: { featureFlags: ['enableBff'], publicKey },
  });
  expect(body.featureFlags).toEqual([{ Key: 'enableBff', Value: true }]);
  // Decrypting with the pair made in this test shows that the keys were sealed for the public key
  // that was sent.
  expect(await decrypt(body.applicationKeys)).toEqual(backend.shop.keys);
});

test('the terminal shows the PIN with the date of birth that the app asks for next', async () => {
  const { otp } = await askForPin();
  // Comparing the whole array also shows that nothing else was logged.
  expect(backend.logged).toEqual([`PIN for ${naledi}: ${otp} (date of birth 12/04/1988)`]);
});

test('a PIN signs in once, only where it was sent, and not after three wrong tries', async () => {
  const { otp, reference } = await askForPin();
  // The wrong number and the wrong type are refused but do not use the PIN up, so the correct call
  // after them still succeeds. The repeat after that fails because the PIN has been used.
  expect((await enterPin(otp, { reference, identifier: '+27820000002' })).status).toBe(400);
  expect((await enterPin(otp, { reference, type: 'EMAIL' })).status).toBe(400);
  expect((await enterPin(otp, { reference })).body.response.expiresIn).toBeGreaterThan(0);
  expect((await enterPin(otp, { reference })).status).toBe(400);

  const next = await askForPin();
  // Picks a guess that cannot be right by chance: 1234, or 4321 if the PIN happens to be 1234.
  const wrong = next.otp === '1234' ? '4321' : '1234';
  for (let tries = 0; tries < 3; tries++) expect((await enterPin(wrong, next)).status).toBe(400);
  // The right PIN comes fourth, after three wrong ones, and is refused.
  expect((await enterPin(next.otp, next)).status).toBe(400);
});

test('a number takes thirty wrong PINs an hour, however many PINs are sent to it', async () => {
  const guess = async () => {
    // A fresh PIN each round gets past the limit of three tries per PIN, so only the limit per
    // number is left to stop the guessing.
    const pin = await askForPin();
    const wrong = pin.otp === '1234' ? '4321' : '1234';
    for (let tries = 0; tries < 3; tries++) await enterPin(wrong, pin);
  };
  // Ten rounds of three make the thirty wrong tries.
  for (let pins = 0; pins < 10; pins++) await guess();
  const right = async () => {
    const pin = await askForPin();
    return (await enterPin(pin.otp, pin)).status;
  };
  // Even the right PIN is refused now, and with 429 instead of the 400 for a wrong one. An hour
  // later the number is free again.
  expect(await right()).toBe(429);
  await backend.steer('clock', { advanceMs: HOUR_MS });
  expect(await right()).toBe(200);
});

test("moving the services' clock ends a PIN, but no sign-in", async () => {
  const { accessToken } = await signIn();
  const pin = await askForPin();
  // Thirty days are far beyond the life of a PIN, yet the access token from before the move still
  // reads the user.
  await backend.steer('clock', { advanceMs: 30 * DAY_MS });
  expect((await enterPin(pin.otp, pin)).status).toBe(400);
  expect((await readUser(accessToken)).status).toBe(200);
});

test('the app is known by its token and by the one key that the call takes', async () => {
  const verify = (headers: Headers) => backend.call('GET', `${BRAND}/users/verify`, { headers });
  // Each call spoils one thing: first the token with a good key, then the key with a good token,
  // then a real key that belongs to other calls. The last call has both right.
  expect((await verify({ ...loyaltyCall(), authorization: 'Bearer undefined' })).status).toBe(401);
  expect((await verify({ ...loyaltyCall(), 'x-api-key': 'guess' })).status).toBe(403);
  expect((await verify(identityCall())).status).toBe(403);
  expect((await verify({ ...loyaltyCall(), mobilenumber: naledi })).body.response.result).toBe(true);
});

test('the customer follows from the token, whatever the call claims', async () => {
  const headers = backend.asCustomer();
  const own = (await backend.account()).customer;
  const other = (await backend.account('+27820000002')).customer;
  // The extra headers are spread last, so they can replace the customer's own userid.
  const statusOf = async (url: string, more?: Headers) =>
    (await backend.call('GET', url, { headers: { ...headers, ...more } })).status;

  // The customer's own token is used throughout. Her uid and her identifier are both accepted as
  // hers, while another customer's id is refused in the path as well as in the header.
  expect((await readProfile(own.uuid, headers.access_token)).status).toBe(200);
  expect((await readProfile(other.uuid, headers.access_token)).status).toBe(403);
  expect(await statusOf(`/customer/customers/${own.identifier}`)).toBe(200);
  expect(await statusOf(`/customer/customers/${other.identifier}`)).toBe(403);
  expect(await statusOf('/orders/api/v1/orders/groups', { userid: other.identifier })).toBe(403);
});

test('an expired access token asks for a refresh, a refresh token works once, and an ended sign-in is over', async () => {
  const { accessToken, refreshToken } = await signIn();
  // Sends the refresh token of the first sign-in every time, so the second call is a reuse.
  const refresh = () =>
    backend.call('GET', `${BRAND}/tokens?refreshToken=${refreshToken}`, { headers: identityCall() });

  await backend.steer('tokens', { mobile: naledi, expire: 'access' });
  // 404 is the answer that makes the app refresh its token. The 401 at the end of this test tells
  // it that the sign-in itself is gone.
  expect((await readUser(accessToken)).status).toBe(404);
  const refreshed = await refresh();
  expect((await readUser(refreshed.body.response.accessToken)).status).toBe(200);
  expect((await refresh()).body.exception).toContain('Token used or expired');

  await backend.steer('tokens', { mobile: naledi, expire: 'all' });
  expect((await readUser(accessToken)).status).toBe(401);
});

test('a change of the account leaves alone what it names with null, and takes no nonsense', async () => {
  const headers = { ...backend.asCustomer(4), ...backend.withKey('TEST_KEY') };
  const change = (body: unknown) => backend.call('PATCH', `${BRAND}/users`, { headers, body });
  const { body: people } = await backend.call('GET', '/local/customers');
  // The list counts from 0, so this is meant to be the fourth customer, the one the headers stand
  // for. Someone else's ID number would be refused with 409.
  const saIdNumber = people[3].idNumber;
  // Sets the values that the nulls further down must leave alone.
  await change({ saIdNumber, passportNumber: '0048213MIG', birthDate: '09-02-1983' });
  // Each entry breaks one field. The ID number differs only in its last digit from the valid
  // 8001015009087, and 31 February has the right form but does not exist.
  for (const nonsense of [
    { birthDate: '31/02/1983' },
    { saIdNumber: '8001015009088' },
    { mobileNumber: 'x' },
    { email: 7 },
    { firstName: ' ' },
  ]) {
    // Each object has a single key, so the text becomes, for example, body.birthDate: the refusal
    // has to name the field at fault.
    expect((await change(nonsense)).body.exception).toContain(`body.${Object.keys(nonsense)}`);
  }
  // Without this proof the change of number would be refused with 403, and the nulls would not be
  // tested.
  await provesNumber('+27831112222');
  const { body } = await change({ mobileNumber: '+27831112222', passportNumber: null, saIdNumber: null });
  expect(body.response.user).toMatchObject({
    mobileNumber: '+27831112222',
    saIdNumber,
    passportNumber: '0048213MIG',
    birthDate: '1983-02-09',
  });
});

test('a new number is taken only within half an hour of its own PIN; the present one always', async () => {
  const headers = { ...backend.asCustomer(), ...backend.withKey('API_KEY_KUDO_SAVINGS') };
  const statusFor = async (mobileNumber: string) =>
    (await backend.call('PATCH', `${BRAND}/users`, { headers, body: { mobileNumber } })).status;

  await provesNumber('+27831112222');
  // Proof for one number does not count for another.
  expect(await statusFor('+27831113333')).toBe(403);
  // One minute past the half hour, the proof has lapsed.
  await backend.steer('clock', { advanceMs: 31 * MINUTE_MS });
  expect(await statusFor('+27831112222')).toBe(403);
  // The present number needs no proof, even though none is valid at this point.
  expect(await statusFor(naledi)).toBe(200);
  await provesNumber('+27831112222');
  expect(await statusFor('+27831112222')).toBe(200);
});

test('whoever registers can sign in, and the delivery services know the account', async () => {
  // The date of birth is left empty on purpose: the 1980-01-01 expected below has to come from the
  // ID number. The type and id fields are extras that the registration schema does not name.
  const body = {
    userDetails: { firstName: 'Lerato', lastName: 'Khumalo', birthDate: '', type: 'web' },
    contactDetails: [
      { type: 'Mobile', value: '+27831234567', id: '02' },
      { type: 'Email', value: 'lerato@example.com', id: '03' },
    ],
    identity: [{ type: 'SAID', value: '8001015009087' }],
    foxCard: { digitalCard: true },
  };
  const register = () => backend.call('POST', `${BRAND}/users/partialuser`, { headers: loyaltyCall(), body });
  const { uuid } = (await register()).body.response;
  // The same details a second time meet the account just made.
  expect((await register()).status).toBe(409);

  const { accessToken } = await signIn('+27831234567');
  const { user } = (await readUser(accessToken)).body.response;
  expect(user).toMatchObject({ uid: uuid, birthDate: '1980-01-01', loyaltyCards: { cards: [{ active: true }] } });
  // The profile is found for the new account, but without an address, as none has been used yet.
  expect((await readProfile(uuid, accessToken)).body.userProfile.lastUsedAddress).toBeNull();
});
