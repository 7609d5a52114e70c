/*
 * Tests who may see and change a shared list, through calls to a test backend that runs the lists
 * service. Seeded customers act by number on one seeded list: 1 is a member but not the owner, and
 * 2 starts as a stranger. The cases cover the reduced view for strangers, refused actions,
 * joining, and what counts as a photo.
 */
import { seededCustomer } from '../customer/customer';
import { testBackend } from '../testing';
import { listsService } from './service';

const backend = testBackend(listsService);
const BRAAI = '/catalogue/api/products/mylists/6600000000000000000000b5';
const idOf = (number: number) => seededCustomer(backend.shop, number).identifier;
const as = (number: number, method: 'GET' | 'POST' | 'PUT' | 'DELETE', url: string, body?: object) =>
  backend.call(method, url, { headers: backend.asCustomer(number), body });

test('a stranger sees no more of a list than its invitation shows', async () => {
  const { list } = (await as(2, 'GET', BRAAI)).body;
  expect(list).toMatchObject({ Name: 'Braai Day', InvitedPhoneNumbers: ['owner27820000007'] });
  expect(list.Products).toBeUndefined();
});

// Each row gives the acting customer, the method and the path after the list's own address; an
// empty path means the list itself. The first three fail for want of membership, the last two
// because a member is not the owner.
test.each<[string, number, Parameters<typeof as>[1], string, object?]>([
  ['a stranger reads the members', 2, 'GET', '/linked-users', undefined],
  ['a stranger removes products', 2, 'POST', '/remove-products', { productIds: [] }],
  ['a stranger invites', 2, 'POST', '/add-numbers', { InvitedPhoneNumbers: ['27820000002'] }],
  ['a member renames', 1, 'PUT', '', { name: 'Mine' }],
  ['a member deletes', 1, 'DELETE', '', undefined],
])('refused: %s', async (_, number, method, action, body) => {
  expect((await as(number, method, BRAAI + action, body)).status).toBe(403);
});

// The order matters: the picture is refused before customer 2 joins and served afterwards, which
// shows that joining made the difference.
test("one adds and removes only oneself, and sees the members' pictures only while one belongs", async () => {
  const picture = async () => (await as(2, 'GET', `/customer/customers/${idOf(7)}/profile-picture`)).status;
  expect(await picture()).toBe(403);
  // Customer 2 asks to add 8 as well as itself, and then to remove 1. Both calls are let through
  // without a status check; the list read afterwards must hold 1 and 2, but not 8.
  await as(2, 'POST', `${BRAAI}/add-collaborators`, { collaboratorIds: [idOf(8), idOf(2)] });
  await as(2, 'POST', `${BRAAI}/remove-collaborator`, { collaboratorId: idOf(1) });
  expect((await as(2, 'GET', BRAAI)).body.list.CollaboratorIds).toEqual([idOf(1), idOf(2)]);
  expect(await picture()).toBe(200);
});

test('a photo must be a picture, and no other upload is served as one', async () => {
  // Valid base64, so the refusal has to come from the decoded content not being an accepted
  // picture.
  expect((await as(1, 'PUT', BRAAI, { image: btoa('<svg/>') })).status).toBe(400);
  const portrait = seededCustomer(backend.shop, 7).picture?.uploadId;
  expect((await backend.call('GET', `/catalogue/files/${portrait}`)).status).toBe(404);
});
