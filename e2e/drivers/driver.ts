import type { Page } from '@playwright/test';
import type { RecordedCall } from 'kad-platform/recorder';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';

export const PHONE_SIZE = { width: 390, height: 844 };
/** Long, because a run's first journey on the phone renderers also compiles the app. */
export const JOURNEY_TIME_LIMIT = 600_000;
export const LONG_PRESS = 800;
/** What `shortenTimeout` leaves a call. */
export const SHORT_TIMEOUT = 500;

/** Something on the screen, by its text, its accessibility label or its test id. */
export type Target = string | RegExp | { testId: string | RegExp };

export interface Place {
  /** Of several, those that stand closest to this: the "Add" of one product's card. */
  near?: Target;
  /** Of several, this one, counted from 0. */
  nth?: number;
}

export interface Query extends Place {
  target: Target;
  /**
   * "text": a part of a text, in any letter case. "control": a whole text or label. "field": a part of an input's
   * label or placeholder.
   */
  kind: 'text' | 'control' | 'field';
}

export interface ShownElement {
  text: string;
  /** Of an input. */
  value?: string;
  disabled: boolean;
  checked: boolean;
  selected: boolean;
}

/** How far a finger moves, in points: to the right and downwards. */
export interface Travel {
  dx: number;
  dy: number;
}

export interface StoredTexts {
  plain: Record<string, string>;
  secure: Record<string, string>;
}

/** One phone with the app on it. What acts on an element waits until that can take it. */
export interface Driver {
  readonly platform: 'browser' | 'android' | 'ios';
  readonly hasLaunched: boolean;
  /** What the app has reported to analytics and crash reporting, over all launches. */
  readonly recorded: RecordedCall[];
  /** Addresses that the app has handed to other apps. */
  readonly openedLinks: string[];

  /** Ends the app if it runs, and starts it. */
  launch(link?: string): Promise<void>;
  /** The same, by a press on a push message that carries this data. */
  launchByMessage(data: object): Promise<void>;
  openLink(link: string): Promise<void>;
  setInForeground(isInForeground: boolean): Promise<void>;
  setOnline(isOnline: boolean): Promise<void>;
  goBack(): Promise<void>;

  /** What is shown now; never waits. */
  find(query: Query): Promise<ShownElement[]>;
  screenText(): Promise<string>;
  press(query: Query, how: 'once' | 'twice' | 'long'): Promise<void>;
  /** From the element's middle. The finger rests before it lifts, so only the distance counts. */
  drag(query: Query, travel: Travel): Promise<void>;
  fill(query: Query, text: string): Promise<void>;
  /** Key by key, into whichever input has the focus by then. */
  typeKeys(query: Query, keys: string): Promise<void>;
  submit(query: Query): Promise<void>;
  /** Moves the lists in front on by most of their size: all upright ones, or the one that holds `inside`. */
  scroll(inside?: Query): Promise<void>;
  pullToRefresh(): Promise<void>;
  pressBackdrop(): Promise<void>;

  readStorage(): Promise<StoredTexts>;
  writeStorage(texts: StoredTexts): Promise<void>;
  /** The calls are carried out; their answers arrive once the returned function is called. */
  holdAnswers(path: RegExp): Promise<() => Promise<void>>;
  shortenTimeout(path: RegExp): Promise<void>;
}

export interface Cast {
  customer: Customer;
  backend: Backend;
}

type Declare<Given> = (title: string, story: (given: Given) => Promise<void>) => void;

export interface Runner {
  everywhere: Declare<Cast>;
  inBrowser: Declare<Cast & { page: Page }>;
  onPhones: Declare<Cast>;
}

export function describeQuery({ target, near, nth }: Query) {
  const name = (each: Target) => (typeof each === 'string' ? `"${each}"` : 'testId' in each ? `#${each.testId}` : each);
  return `${name(target)}${near ? ` near ${name(near)}` : ''}${nth ? ` (nth: ${nth})` : ''}`;
}
