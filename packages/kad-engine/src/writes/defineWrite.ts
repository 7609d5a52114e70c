import { handleApiError, handleApiSuccess, isRequestCanceled, mayHaveBeenCarriedOut } from '../calls/results';
import type { APIResponse, ApiFailed, ApiFailure, ResponseBody } from '../calls/types';
import { rememberCustomer } from '../customer/rememberCustomer';
import { whenSigningOut } from '../customer/signOut';
import { storedMemory } from './storedMemory';
import { UnsentWrite } from './writeCall';

/** `args` are those that were carried out: an earlier press may have sent others. */
interface Done<Args, Result> {
  state: 'done';
  result: Result;
  args: Args;
}

export type WriteFailure =
  | { state: 'refused'; error: ApiFailure }
  /** `isMissing`: the service does not have it, but it may still be on its way. `error`: what the sending has met. */
  | { state: 'unknown'; isMissing: boolean; error?: ApiFailure };

/** 'signed out': nobody is left to be told. */
export type WriteOutcome<Result = unknown, Args = unknown> = Done<Args, Result> | WriteFailure | 'signed out';

/** The result that the answer would have had, or anything empty when the service does not have it. */
type Found<Result> = Result | null | undefined | false;

type Look<Args, Result> =
  /** For a write that sets something: whether it is so. */
  | {
      look: (args: Args) => Promise<APIResponse<Found<Result>>>;
      /** As below, where sending it again does harm: for whatever moves money or cannot be undone. */
      rememberedAs?: string;
    }
  /**
   * For a write that makes something new each time: what this sending has made. `sentAt` is by the phone's clock. After
   * a restart, `args` are those of the press that looks.
   */
  | {
      find: (args: Args, sentAt: number) => Promise<APIResponse<Found<Result>>>;
      /** Unlike any other write's. This name, the subject and the time are stored, and outlive a restart for a day. */
      rememberedAs: string;
      /** Arguments are kept while the outcome is unknown: this takes a card's CVV out of them. */
      withoutSecrets?: (args: Args) => Args;
    }
  /** Why nobody can tell afterwards. The next press sends again. */
  | { noLook: string };

type Declaration<Args, Reply> = Look<Args, ResponseBody<Reply>> & {
  /** What the write is about, without secrets or anything that the customer may correct before pressing again. */
  subject: (args: Args) => string;
  /** Work that belongs to each sending, such as its uploads. Nothing is sent after a failure that it returns. */
  prepare?: (args: Args) => Promise<ApiFailed | undefined>;
  send: (args: Args) => UnsentWrite<Reply> | ApiFailed;
  /** Whether an answer brings what the write is for. Without it, the answer counts as lost. */
  isComplete?: (result: ResponseBody<Reply>, args: Args) => unknown;
  /** A conflict is with somebody else's record, and never means that this one is there already. */
  isRefusalFinal?: true;
};

export interface Write<Args, Reply> {
  (args: Args): Promise<WriteOutcome<ResponseBody<Reply>, Args>>;
  /** For a write that takes steps before it is sent. Null unless an earlier press has carried it out, or may have. */
  lookBack(args: Args): Promise<WriteOutcome<ResponseBody<Reply>, Args> | null>;
  declaration: Declaration<Args, Reply>;
}

/** "Not found", "conflict" and "gone" may mean that it is so already. */
const SO_ALREADY = new Set<number | undefined>([404, 409, 410]);

/**
 * Declares a call that changes something, and how one finds out whether it was carried out when its answer is lost.
 * What stays unknown is remembered until the sign-out: the next press about the same subject looks before it sends.
 * With `rememberedAs` this also holds after a restart, and for what was under way when the app was closed.
 */
export function defineWrite<Args, Reply>(declaration: Declaration<Args, Reply>): Write<Args, Reply> {
  type Result = ResponseBody<Reply>;
  type Outcome = WriteOutcome<Result, Args>;
  type Sending = [args: Args, sentAt: number];

  const running = new Map<string, { args: Args; outcome: Promise<Outcome> }>();
  /** By subject. Only `find` needs to know the sendings. */
  const unanswered = new Map<string, Sending[]>();
  whenSigningOut(() => {
    running.clear();
    unanswered.clear();
  });

  /** Without arguments, since it is stored. */
  const memory = storedMemory('rememberedAs' in declaration ? declaration.rememberedAs : undefined);

  function sendingsLike(args: Args): Sending[] | undefined {
    const subject = declaration.subject(args);
    const sentAt = memory?.sentAt(subject);
    return unanswered.get(subject) ?? (sentAt === undefined ? undefined : [[args, sentAt]]);
  }

  /** Null when the service does not have it, undefined when that could not be found out. */
  async function lookFor(wanted: Args, sendings: Sending[]): Promise<Done<Args, Result> | null | undefined> {
    const candidates = 'find' in declaration ? [...sendings].reverse() : [[wanted, 0] as const];
    for (const [args, sentAt] of candidates) {
      if ('noLook' in declaration) return undefined;
      const seen = await ('find' in declaration ? declaration.find(args, sentAt) : declaration.look(args));
      if (!seen.ok) return undefined;
      if (seen.result) return { state: 'done', result: seen.result, args };
    }
    return null;
  }

  const settle = (done: Done<Args, Result>) => {
    const subject = declaration.subject(done.args);
    unanswered.delete(subject);
    memory?.forget(subject);
    return done;
  };

  async function findEarlier(args: Args): Promise<Outcome | null> {
    const sendings = sendingsLike(args);
    const seen = sendings ? await lookFor(args, sendings) : null;
    return seen === undefined ? { state: 'unknown', isMissing: false } : seen && settle(seen);
  }

  async function carryOut(args: Args): Promise<Outcome> {
    const earlier = await findEarlier(args);
    if (earlier) return earlier;

    const key = declaration.subject(args);
    const isSameCustomer = rememberCustomer();
    const obstacle = await declaration.prepare?.(args);
    if (!isSameCustomer()) return 'signed out';

    const former = sendingsLike(args);
    const sentAt = Date.now();
    const sendings: Sending[] =
      'find' in declaration ? [...(former ?? []), [declaration.withoutSecrets?.(args) ?? args, sentAt]] : [];
    const request = obstacle ?? declaration.send(args);
    if (request instanceof UnsentWrite && !former) memory?.remember(key, sentAt);
    const response = request instanceof UnsentWrite ? withVerdict(await UnsentWrite.send(request)) : request;
    if (response.ok && (!declaration.isComplete || declaration.isComplete(response.result, args))) {
      return settle({ state: 'done', result: response.result, args });
    }
    if (isRequestCanceled(response.error)) return 'signed out';

    const refusal = mayHaveBeenCarriedOut(response) ? null : response.error;
    const maySaySoAlready = !declaration.isRefusalFinal && SO_ALREADY.has(refusal?.status);
    const isFinal = 'noLook' in declaration || (!former && !maySaySoAlready);
    if (refusal && !former) memory?.forget(key);
    if (refusal && isFinal) return { state: 'refused', error: refusal };
    if (!refusal && !('noLook' in declaration)) unanswered.set(key, sendings);
    const seen = await lookFor(args, sendings);
    if (seen) return settle(seen);
    return refusal && seen === null
      ? { state: 'refused', error: refusal }
      : { state: 'unknown', isMissing: seen === null, error: response.error ?? undefined };
  }

  async function press(args: Args, previous?: Promise<unknown>): Promise<Outcome> {
    const isSameCustomer = rememberCustomer();
    await previous;
    const outcome = isSameCustomer() && (await carryOut(args));
    return outcome && isSameCustomer() ? outcome : 'signed out';
  }

  async function lookBack(args: Args) {
    const isSameCustomer = rememberCustomer();
    const outcome = await findEarlier(args);
    return isSameCustomer() ? outcome : 'signed out';
  }

  function write(args: Args): Promise<Outcome> {
    const key = declaration.subject(args);
    const current = running.get(key);
    // A second press is the same write. Another value for the same subject waits for its turn.
    if (current && ('find' in declaration || isSame(current.args, args))) return current.outcome;
    const latest = { args, outcome: press(args, current?.outcome) };
    const end = () => running.get(key) === latest && running.delete(key);
    latest.outcome.then(end, end);
    running.set(key, latest);
    return latest.outcome;
  }

  return Object.assign(write, { declaration, lookBack });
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
  read: Promise<APIResponse<Reply>>,
  judge: (reply: Reply) => Found<Result>,
): Promise<APIResponse<Found<Result>>> {
  const response = withVerdict(await read);
  return response.ok ? handleApiSuccess(judge(response.result)) : response;
}
