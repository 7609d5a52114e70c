import { Faults } from '../local/faults';
import { ReceivedCalls } from '../local/receivedCalls';
import { CustomerSockets } from '../orders/customerSockets';
import { PushMessages } from '../push/pushMessages';
import type { ApplicationKeys } from './applicationKeys';
import { Folder, NotSaved } from './folder';
import type { Job, Service } from './service';
import { StateFile } from './stateFile';
import { Uploads } from './uploads';
import { WatchedRecords } from './watchedRecords';

/** All that changes while the services run, as plain JSON. Each service adds its part with `declare module`. */
export interface State {
  clock: { offsetMs: number; scheduled: { job: string; id: string; dueAt: number }[] };
}

/** What all services share: one state, one clock, and the connections to the apps. */
export class Shop {
  readonly state: State;
  /** Whether things move on by themselves. They do from the start until the first reset. */
  isAuto = true;
  readonly keys: ApplicationKeys;
  /** Signs the client tokens. */
  readonly secret: string;
  readonly uploads: Uploads;
  readonly sockets = new CustomerSockets();
  readonly push = new PushMessages(() => this.state.customer.customers);
  readonly faults = new Faults();
  readonly received = new ReceivedCalls();
  private readonly records = new WatchedRecords<State>();
  private readonly file: StateFile;
  private readonly jobs: Map<string, Job>;
  private effects: (() => void)[] = [];

  constructor(
    readonly services: Service[],
    folder: string,
    readonly log: (line: string) => void,
  ) {
    this.jobs = new Map(services.flatMap(({ jobs = [] }) => jobs.map((job) => [job.name, job])));
    const files = new Folder(folder, log);
    this.uploads = new Uploads(files);
    this.file = new StateFile(files, log);
    this.keys = this.file.keys;
    this.secret = this.file.secret;
    this.state = this.records.root;
    this.seed();
    // Nobody is connected yet who could hear of what the seeds did.
    this.effects = [];
    Object.assign(this.state, this.file.open(this.state));
    this.save();
  }

  /** The services' time in milliseconds; `/local/clock` moves it. Tokens go by the machine's time, as the app does. */
  now() {
    return Date.now() + this.state.clock.offsetMs;
  }

  /** All or nothing: when `work` throws, the state is as it was; else it is saved before anyone hears of it. */
  change<Result>(work: () => Result): Result {
    let result: Result;
    try {
      result = work();
      this.save();
    } catch (error) {
      this.effects = [];
      this.records.undo();
      throw error;
    }
    for (const effect of this.effects.splice(0)) effect();
    return result;
  }

  /** For whatever tells of a change, such as a socket event: it runs when the change is saved, or not at all. */
  afterSave(effect: () => void) {
    this.effects.push(effect);
  }

  /** Outlives a restart, not a reset. It replaces an earlier plan of the same job for the same id. */
  schedule(job: Job, id: string, delayMs: number) {
    if (this.jobs.get(job.name) !== job) throw new Error(`No service lists the job ${job.name}`);
    this.unschedule(job, id);
    this.state.clock.scheduled.push({ job: job.name, id, dueAt: this.now() + delayMs });
  }

  unschedule({ name }: Pick<Job, 'name'>, id: string) {
    const { clock } = this.state;
    clock.scheduled = clock.scheduled.filter((entry) => entry.job !== name || entry.id !== id);
  }

  runDueJobs() {
    try {
      for (let next = this.nextDue(); next; next = this.nextDue()) this.runJob(next);
    } catch (error) {
      // Jobs wait for a disk that can be written to again.
      if (!(error instanceof NotSaved)) throw error;
    }
  }

  reset() {
    this.faults.clear();
    this.received.clear();
    this.push.clear();
    this.sockets.reset();
    this.uploads.clear();
    this.isAuto = false;
    this.seed({ ...this.state });
  }

  private save() {
    if (!this.records.hasChanged) return;
    this.file.save(this.records);
    this.records.settle();
  }

  private runJob({ job, id }: { job: Job; id: string }) {
    try {
      this.change(() => {
        this.unschedule(job, id);
        job.run(this, id);
      });
    } catch (error) {
      if (error instanceof NotSaved) throw error;
      this.log(`The job ${job.name} failed: ${error instanceof Error ? error.stack : error}`);
      // Or it would come back for ever.
      this.change(() => this.unschedule(job, id));
    }
  }

  private nextDue() {
    const due = this.state.clock.scheduled.flatMap(({ job: name, id, dueAt }) => {
      const job = this.jobs.get(name);
      return job && dueAt <= this.now() && (this.isAuto || job.atAnyPace) ? [{ job, id, dueAt }] : [];
    });
    return due.sort((one, other) => one.dueAt - other.dueAt)[0];
  }

  private seed(beforeReset?: State) {
    for (const { name } of this.services) Reflect.deleteProperty(this.state, name);
    this.state.clock = { offsetMs: 0, scheduled: [] };
    for (const { name, seed } of this.services) {
      const part = seed?.(this, beforeReset);
      if (part) Object.assign(this.state, { [name]: part });
    }
  }
}
