import type { RecordedCall } from 'kad-platform/recorder';

/** What outlives a launch of the app. */
export class Phone {
  readonly plainStorage = new Map<string, string>();
  readonly keychain = new Map<string, string>();
  readonly recorded: RecordedCall[] = [];
  readonly openedLinks: string[] = [];
  readonly errors: string[] = [];
  readonly shortTimeouts: RegExp[] = [];
  /** Answers to these paths are kept here instead of being delivered. */
  readonly holds = new Set<{ path: RegExp; answers: (() => void)[] }>();
  isOnline = true;

  constructor(readonly backendUrl: string) {}
}

/** Node's own `require`, for the tools that play the phone: jest would load their forms for React Native. */
export const requireInNode = process.getBuiltinModule('node:module').createRequire(__filename);
