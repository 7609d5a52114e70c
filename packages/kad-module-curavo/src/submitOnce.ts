import { type APIResponse, mayHaveBeenCarriedOut, rememberCustomer, whenSigningOut } from 'kad-engine';
import { silently } from './handleApiCall';
import { somethingWentWrongModal } from './ui/somethingWentWrongModal';

interface Submitter<Request> {
  send: (request: Request) => Promise<APIResponse>;
  errorMessage: string;
}

interface Submission<Request, Stored> {
  /** Tells one person or script from another. */
  subject: string;
  /** Does the uploads; gives no request when it has failed and said so. */
  prepare: () => Promise<Request | undefined>;
  /** What one of these requests has made: null when none has arrived, undefined when that could not be found out. */
  find: (requests: Request[]) => Promise<Stored | null | undefined>;
  /** Deals with what was edited since that request was sent. False when it has failed and said so. */
  catchUp: (stored: Stored) => Promise<boolean>;
}

/**
 * The service makes a new record of every request. So after a failure without a verdict this looks whether the request
 * has arrived, and looks again before the same subject is sent anew, also from a later visit of the screen.
 * A submission gives true when the service has the record.
 */
export function createSubmitOnce<Request>({ send, errorMessage }: Submitter<Request>) {
  const inDoubt = new Map<string, Request[]>();
  whenSigningOut(() => inDoubt.clear());

  return async <Stored>({ subject, prepare, find, catchUp }: Submission<Request, Stored>): Promise<boolean> => {
    const isSameCustomer = rememberCustomer();
    const fail = () => {
      if (isSameCustomer()) somethingWentWrongModal(errorMessage);
      return false;
    };
    const succeed = () => {
      inDoubt.delete(subject);
      return isSameCustomer();
    };
    const finishWith = async (stored?: Stored | null) =>
      stored && isSameCustomer() ? (await catchUp(stored)) && succeed() : fail();

    const earlier = inDoubt.get(subject) ?? [];
    const stored = earlier.length > 0 ? await find(earlier) : null;
    if (stored !== null) return finishWith(stored);

    const request = await prepare();
    if (!request || !isSameCustomer()) return false;
    const response = await silently(() => send(request));
    if (response.ok) return succeed();
    if (!mayHaveBeenCarriedOut(response) || !isSameCustomer()) return fail();

    const unanswered = [...earlier, request];
    inDoubt.set(subject, unanswered);
    return finishWith(await find(unanswered));
  };
}
