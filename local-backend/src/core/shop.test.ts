/*
 * Tries out the shop's promises on a running backend: changes are all or nothing, jobs survive
 * restarts, and a reset brings back the seed. A small sample service supplies three jobs and one
 * record to advance. Its jobs and `/local/advance` both go through `promote`, so the customer's
 * title shows how often something ran. Tests move the clock with `pass` instead of waiting, and
 * stop the backend to make it read its state from disk again.
 */
import { appendFileSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { catalogueService } from '../catalogue/service';
import { seededCustomer } from '../customer/customer';
import { chargesOf } from '../payments/charges';
import { paymentsService } from '../payments/service';
import { remoteConfigurationService } from '../remote-configuration/service';
import { testBackend } from '../testing';
import { MINUTE_MS } from './durations';
import { refuse } from './reply';
import { defineService, type Job } from './service';
import type { Shop } from './shop';

const mobile = '+27820000001';

// The customer's title stands in for the status of an order.
const titles = ['Ms', 'Dr', 'Prof', 'Dame'];
const naledi = (shop: Shop) => seededCustomer(shop, 1);

const onPromotion = jest.fn();

/**
 * Moves the title one place on, so Ms becomes Dr; Dame has no successor and stays. The mock is
 * told through `afterSave`, so it hears nothing of a promotion that was undone.
 */
function promote(shop: Shop) {
  shop.afterSave(onPromotion);
  const customer = naledi(shop);
  customer.title = titles[titles.indexOf(customer.title) + 1] ?? customer.title;
}

const paced: Job = { name: 'paced', run: promote };
const urgent: Job = { name: 'urgent', atAnyPace: true, run: promote };
const failing: Job = { name: 'failing', run: () => refuse(500, 'Broken') };

const backend = testBackend(
  catalogueService,
  paymentsService,
  remoteConfigurationService,
  defineService({
    name: 'sample',
    jobs: [paced, urgent, failing],
    advance: { title: (shop, customer) => ({ status: () => customer.title, step: () => promote(shop) }) },
  }),
);

const title = () => naledi(backend.shop).title;
/**
 * Scheduling changes the state, so it needs a `change` of its own to reach the disk. The same id
 * each time makes a second plan replace the first.
 */
const schedule = (job: Job) => backend.shop.change(() => backend.shop.schedule(job, 'id', MINUTE_MS));
const pass = (advanceMs: number) => backend.steer('clock', { advanceMs });
const stateFile = () => join(backend.stateDir, 'state.json');

test('a change is on disk before anyone hears of it; a refused one is undone and tells nobody', async () => {
  const { shop } = backend;
  const heard: boolean[] = [];
  const charge = (amount: number) => {
    // Looks into the file at the moment the effect runs, which proves that the save came first.
    shop.afterSave(() => heard.push(readFileSync(stateFile(), 'utf8').includes(`"amount":${amount},"for"`)));
    chargesOf(shop, naledi(shop)).push({ amount, for: 'tip' });
  };
  // The charge is pushed before the refusal, so both the record and its effect have to be dropped.
  expect(() => shop.change(() => [charge(500), refuse(400, 'No')])).toThrow('No');
  shop.change(() => charge(700));
  expect(heard).toEqual([true]);
  expect((await backend.account()).charges).toEqual([{ amount: 700, for: 'tip' }]);
});

test('a job runs once, when it is due, also after a restart and after a job that failed', async () => {
  schedule(failing);
  schedule(paced);
  // Planned twice on purpose: if both plans stayed, the title would go on to Prof.
  schedule(paced);
  await backend.stop();
  await pass(MINUTE_MS / 2);
  expect(title()).toBe('Ms');
  await pass(MINUTE_MS / 2);
  // One more minute shows that neither job comes back: the title stays at Dr and the failure is
  // logged once.
  await pass(MINUTE_MS);
  expect(title()).toBe('Dr');
  expect(backend.logged).toEqual([expect.stringContaining('failing')]);
});

// Both jobs are due after the minute, yet the title moves one step, not two. The paced job stays
// planned and runs once the pace is on.
test('after a reset only the jobs for any pace run, until the pace is switched on', async () => {
  await backend.steer('reset');
  schedule(paced);
  schedule(urgent);
  await pass(MINUTE_MS);
  expect(title()).toBe('Dr');
  await backend.steer('pace', { auto: true });
  // The overdue job runs some time after the call has answered, so the test waits until its
  // promotion is saved.
  await new Promise<void>((resolve) => onPromotion.mockImplementationOnce(resolve));
  expect(title()).toBe('Prof');
});

// Without `to` the title moves one step, and a title already reached needs none. Queen is never
// found, so the steps tried on the way are undone and Ms remains. `constructor` must not pass as a
// name just because every object inherits it.
test.each([
  [{}, 200, 'Dr'],
  [{ to: 'Prof' }, 200, 'Prof'],
  [{ to: 'Ms' }, 200, 'Ms'],
  [{ to: 'Queen' }, 409, 'Ms'],
  [{ what: 'constructor' }, 400, 'Ms'],
])('/local/advance with %j answers %i and leaves %s', async (body, status, reached) => {
  expect((await backend.steer('advance', { mobile, what: 'title', ...body })).status).toBe(status);
  expect(title()).toBe(reached);
});

test('a restart loses nothing, a reset gives the seed back to customers who stay signed in', async () => {
  // The same headers serve before and after the restart and the reset, which shows that the token
  // stays valid.
  const headers = backend.asCustomer();
  const favourites = '/catalogue/api/v1/products/favourites';
  const read = async () => (await backend.call('GET', favourites, { headers })).body.favourites;
  const [first, ...others] = await read();
  await backend.call('POST', `${favourites}/${first}`, { headers, body: { isFavourite: false } });
  const photo = backend.shop.uploads.save(Buffer.from('photo'));
  await backend.stop();
  expect(await read()).toEqual(others);
  expect(String(backend.shop.uploads.read(photo))).toBe('photo');
  // That file does exist, so undefined means that a name cannot lead out of the uploads.
  expect(backend.shop.uploads.read('../state.json')).toBeUndefined();
  expect(backend.logged).toEqual([]);
  // Neither the group nor others have any right to the file.
  expect(statSync(stateFile()).mode & 0o77).toBe(0);

  await backend.steer('reset');
  expect(await read()).toEqual([first, ...others]);
  expect(backend.shop.uploads.read(photo)).toBeUndefined();
});

test('a change that was cut short by the end of the process is left out', async () => {
  backend.shop.change(() => promote(backend.shop));
  await backend.stop();
  // Half a line without its end, as an interrupted append leaves it. The complete change before it
  // must still count, and nothing is logged.
  appendFileSync(stateFile(), '\n{"records":{"1":{"uid":');
  expect(title()).toBe('Dr');
  expect(backend.logged).toEqual([]);
});

test('without a folder to write to, calls read on, changes are refused and jobs wait', async () => {
  const change = () => backend.steer('remote-configuration', { requiredVersion: '2', updateUrl: 'http://localhost/' });
  schedule(paced);
  rmSync(backend.stateDir, { recursive: true });
  // A plain file in place of the folder makes every attempt to create or write to it fail.
  writeFileSync(backend.stateDir, '');
  expect((await change()).status).toBe(503);
  await pass(MINUTE_MS);
  expect((await backend.call('GET', '/remote-configuration')).body.requiredVersion).not.toBe('2');
  // Several attempts fail, but the log tells of the first one only.
  expect(backend.logged).toEqual([expect.stringMatching(/^Nothing can be saved/)]);

  rmSync(backend.stateDir);
  expect((await change()).status).toBe(200);
  // The plan made before the failure is still in the state, so the job runs now that saving works.
  await pass(MINUTE_MS);
  expect(title()).toBe('Dr');
  expect(backend.logged).toEqual([expect.anything(), 'Changes are saved again.']);
});

test.each([
  ['is damaged', (text: string) => text.slice(0, 100)],
  ['comes from another version', (text: string) => text.replace(' wallets ', ' ')],
])('a state that %s is set aside, and the terminal says so', async (reason, spoil) => {
  backend.shop.change(() => promote(backend.shop));
  await backend.stop();
  const spoilt = spoil(readFileSync(stateFile(), 'utf8'));
  writeFileSync(stateFile(), spoilt);

  // Ms instead of Dr shows that the shop fell back to the seed. Reading the title also opens the
  // spoilt state, so it comes before the search for the file set aside.
  expect(title()).toBe('Ms');
  const former = join(backend.stateDir, readdirSync(backend.stateDir).find((name) => /^state\.\d+/.test(name)) ?? '');
  // The file is kept exactly as it was found, so its content is not lost.
  expect(readFileSync(former, 'utf8')).toBe(spoilt);
  expect(backend.logged).toEqual([expect.stringMatching(`${reason}.*${former}`)]);
});
