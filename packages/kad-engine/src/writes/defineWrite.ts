import { handleApiError, handleApiSuccess, isRequestCanceled, mayHaveBeenCarriedOut } from '../calls/results';
import type { APIResponse, ApiFailed, ApiFailure, ResponseBody } from '../calls/types';
import { rememberCustomer } from '../customer/rememberCustomer';
import { whenSigningOut } from '../customer/signOut';
import { withTimeLimit } from '../loading/withTimeLimit';
import { doubtsOf } from './doubts';
import { UnsentWrite } from './writeCall';

interface Done<Args, Result> {
  state: 'done';
  result: Result;
  /** Those that were carried out: an earlier press of the same form may have sent others. */
  args: Args;
  /** Not by the answer: it was found to be so, which may have another cause. */
  isFound?: true;
}

export type WriteFailure =
  | { state: 'refused'; error: ApiFailure }
  /** `isMissing`: the service does not have it, but it may still be on its way. `error`: what the sending has met. */
  | { state: 'unknown'; isMissing: boolean; error?: ApiFailure };

/** 'signed out': nobody is left to be told. */
export type WriteOutcome<Result = unknown, Args = unknown> = Done<Args, Result> | WriteFailure | 'signed out';

/** The result that the answer would have had, or anything empty when the service does not have it. */
type Found<Result> = Result | null | undefined | false;

/** For a write that sets something: whether it is so. A refusal may mean that it was so already. */
interface Look<Args, Result> {
  look: (args: Args) => Promise<APIResponse<Found<Result>>>;
  /** As below, where sending it again does harm: for whatever moves money or cannot be undone. */
  rememberedAs?: string;
}

/** For a write that makes a record or pays money out: what it has made. A refusal is final. */
interface Find<Args, Result, Item> {
  find: (args: Args, added: Item[]) => Promise<APIResponse<Found<Result>>>;
  /**
   * For what a customer may want twice: all that there is of its kind. It is read just before each sending, and again
   * when an answer is lost; `find` gets what was added meanwhile.
   */
  list?: (args: Args) => Promise<APIResponse<Found<Item[]>>>;
  /** The ids of a reading that began earlier, for when the list does not come just before the sending. */
  listedEarlier?: (args: Args) => Promise<string[] | undefined> | undefined;
  /** What fits may well be an older one: unless the list could be read before, it proves nothing. */
  mayBeOlder?: true;
  /** Unlike any other write's. This name and the subject are stored, and outlive a restart for a day. */
  rememberedAs: string;
}

type Inquiry<Args, Result, Item> =
  | Look<Args, Result>
  | Find<Args, Result, Item>
  /** Why nobody can tell afterwards. The next press sends again. */
  | { noLook: string };

interface Declaration<Args, Reply> {
  /** What the write is about, without secrets or anything that the customer may correct before pressing again. */
  subject: (args: Args) => string;
  /** Work that belongs to each sending, such as its uploads. Nothing is sent after a failure that it returns. */
  prepare?: (args: Args) => Promise<ApiFailed | undefined>;
  /** `isInDoubt`: an earlier press may have carried it out, or still do so. */
  send: (args: Args, isInDoubt?: boolean) => UnsentWrite<Reply> | ApiFailed;
  /** Whether an answer brings what the write is for. Without it, the answer counts as lost. */
  isComplete?: (result: ResponseBody<Reply>, args: Args) => unknown;
}

/** Anything that stays the same while the customer corrects what was typed, and is another one for the next wish. */
type Form = string | number | object;

export interface Write<Args, Reply> {
  /**
   * With a `form`, a write with `find` is carried out once for that form: what an earlier press has made counts, also
   * when it was sent with other arguments. These are kept until the sign-out, so they may not hold a secret.
   */
  (args: Args, form?: Form): Promise<WriteOutcome<ResponseBody<Reply>, Args>>;
  /** For a write that takes steps before it is sent. Null unless an earlier press has carried it out, or may have. */
  lookBack(args: Args, form?: Form): Promise<WriteOutcome<ResponseBody<Reply>, Args> | null>;
  /** The customer has met these records: the next press wants another one. `isWholeList`: there were no others. */
  know(ids: string[], isWholeList?: boolean): void;
  declaration: Declaration<Args, Reply>;
}

/** "Not found", "conflict" and "gone" may mean that it is so already. */
const SO_ALREADY = new Set<number | undefined>([404, 409, 410]);

const LIST_TIMEOUT_MS = 1500;

/**
 * Declares a call that changes something, and how one finds out whether it was carried out when its answer is lost.
 * What stays unknown is remembered until the sign-out: the next press about the same subject looks before it sends.
 * With `rememberedAs` this also holds after a restart, and for what was under way when the app was closed.
 */
export function defineWrite<Args, Reply, Item extends { id?: string } = object>(
  declaration: Declaration<Args, Reply> & Inquiry<Args, ResponseBody<Reply>, Item>,
): Write<Args, Reply> {
  type Result = ResponseBody<Reply>;
  type Outcome = WriteOutcome<Result, Args>;
  interface Press {
    args: Args;
    form?: Form;
  }

  const running = new Map<string, Press & { outcome: Promise<Outcome> }>();
  const doubts = doubtsOf('rememberedAs' in declaration ? declaration.rememberedAs : undefined);
  /** What forms have sent without an answer, by subject, the latest first. */
  const sendings = new Map<string, Press[]>();
  whenSigningOut(() => {
    running.clear();
    sendings.clear();
  });

  /** Undefined when it could not be read. */
  async function readList(args: Args) {
    const read = 'list' in declaration ? await declaration.list?.(args) : undefined;
    return read?.ok ? read.result || [] : undefined;
  }

  /** Just before a sending, which goes out all the same when this fails or hangs. */
  async function readKnownIds(args: Args) {
    const items = await withTimeLimit(readList(args), LIST_TIMEOUT_MS);
    if (items) return items.flatMap(({ id }) => id ?? []);
    const earlier = 'listedEarlier' in declaration ? declaration.listedEarlier?.(args) : undefined;
    return earlier && withTimeLimit(earlier, LIST_TIMEOUT_MS);
  }

  /** Null when the service does not have it, undefined when that could not be found out. */
  async function lookFor({ args, form }: Press): Promise<Done<Args, Result> | null | undefined> {
    if ('noLook' in declaration) return undefined;
    if ('look' in declaration) return judge(args, await declaration.look(args));

    const subject = declaration.subject(args);
    const { known, met = [] } = doubts.find(subject) ?? {};
    const listed = declaration.list ? await readList(args) : [];
    if (!listed) return undefined;
    const added = listed.filter(({ id }) => !id || ![...(known ?? []), ...met].includes(id));
    const fromForm = (sendings.get(subject) ?? []).filter((sending) => sending.form === form);
    for (const sent of [...fromForm.map((sending) => sending.args), args]) {
      const found = judge(sent, await declaration.find(sent, added));
      if (found && declaration.mayBeOlder && !known) return undefined;
      if (found !== null) return found;
    }
    return null;
  }

  function judge(args: Args, { ok, result }: APIResponse<Found<Result>>): Done<Args, Result> | null | undefined {
    if (!ok) return undefined;
    return result ? { state: 'done', result, args, isFound: true } : null;
  }

  const settle = (done: Done<Args, Result>) => {
    const subject = declaration.subject(done.args);
    sendings.delete(subject);
    doubts.end(subject);
    return done;
  };

  /** Another form has sent something else. With a `list`, a later wish for the same as this one would find this one. */
  const isAnotherInDoubt = ({ args, form }: Press) =>
    'find' in declaration &&
    !declaration.list &&
    !!sendings.get(declaration.subject(args))?.some((sending) => sending.form !== form);

  /** Null unless an earlier press has carried it out, or may have. */
  async function findEarlier(press: Press): Promise<Outcome | null> {
    if (!doubts.find(declaration.subject(press.args))) return null;
    const seen = await lookFor(press);
    if (seen === undefined) return { state: 'unknown', isMissing: false };
    return seen && settle(seen);
  }

  async function carryOut(press: Press): Promise<Outcome> {
    const earlier = await findEarlier(press);
    if (earlier) return earlier;

    const { args } = press;
    const subject = declaration.subject(args);
    const isSameCustomer = rememberCustomer();
    const obstacle = await declaration.prepare?.(args);
    const former = doubts.find(subject);
    const known = former?.known ?? (await readKnownIds(args));
    if (!isSameCustomer()) return 'signed out';

    const request = obstacle ?? declaration.send(args, !!former);
    if (request instanceof UnsentWrite && !('noLook' in declaration)) doubts.begin(subject, known);
    const response = request instanceof UnsentWrite ? withVerdict(await UnsentWrite.send(request)) : request;
    if (response.ok && (!declaration.isComplete || declaration.isComplete(response.result, args))) {
      const done: Done<Args, Result> = { state: 'done', result: response.result, args };
      return isAnotherInDoubt(press) ? done : settle(done);
    }
    return isRequestCanceled(response.error) ? 'signed out' : findOut(press, response, !!former);
  }

  /** After an answer that does not say "done". With an earlier press in doubt, a refusal may come from that one. */
  async function findOut(press: Press, response: APIResponse, wasInDoubt: boolean): Promise<Outcome> {
    const { args, form } = press;
    const subject = declaration.subject(args);
    const refusal = mayHaveBeenCarriedOut(response) ? null : response.error;
    if (refusal && !wasInDoubt) {
      doubts.end(subject);
      if (!('look' in declaration && SO_ALREADY.has(refusal.status))) return { state: 'refused', error: refusal };
    }
    if (!refusal && form !== undefined) sendings.set(subject, [press, ...(sendings.get(subject) ?? [])]);
    const seen = await lookFor(press);
    if (seen) return settle(seen);
    return refusal && seen === null
      ? { state: 'refused', error: refusal }
      : { state: 'unknown', isMissing: seen === null, error: response.error ?? undefined };
  }

  async function start(press: Press, previous?: Promise<unknown>): Promise<Outcome> {
    const isSameCustomer = rememberCustomer();
    await previous;
    const outcome = isSameCustomer() && (await carryOut(press));
    return outcome && isSameCustomer() ? outcome : 'signed out';
  }

  async function lookBack(args: Args, form?: Form) {
    const isSameCustomer = rememberCustomer();
    const outcome = await findEarlier({ args, form });
    return isSameCustomer() ? outcome : 'signed out';
  }

  function write(args: Args, form?: Form): Promise<Outcome> {
    const subject = declaration.subject(args);
    const current = running.get(subject);
    // A second press is the same write. Another value for the same subject, or another form, waits for its turn.
    const isSameWrite = 'find' in declaration ? current?.form === form : isSame(current?.args, args);
    if (current && isSameWrite) return current.outcome;
    const latest = { args, form, outcome: start({ args, form }, current?.outcome) };
    const end = () => running.get(subject) === latest && running.delete(subject);
    latest.outcome.then(end, end);
    running.set(subject, latest);
    return latest.outcome;
  }

  return Object.assign(write, { declaration, lookBack, know: doubts.know });
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Some services refuse with status 200. */
function withVerdict<Result>(response: APIResponse<Result>): APIResponse<Result> {
  const body: { success?: unknown; message?: unknown } = Object(response.result);
  if (body.success !== false) return response;
  const message = typeof body.message === 'string' ? body.message : 'The service has refused';
  return handleApiError({ message, status: 200, response: { status: 200, data: { ...body, message }, headers: {} } });
}

/** For `look` and `find`: reads something of the service, and judges it. */
export async function lookIn<Reply, Result>(
  read: APIResponse<Reply> | Promise<APIResponse<Reply>>,
  judge: (reply: Reply) => Found<Result>,
): Promise<APIResponse<Found<Result>>> {
  const response = withVerdict(await read);
  return response.ok ? handleApiSuccess(judge(response.result)) : response;
}
