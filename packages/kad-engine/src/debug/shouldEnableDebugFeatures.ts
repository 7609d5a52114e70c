import { settings } from 'kad-platform/settings';

const debugBuilds: string[] = ['dev', 'qa', 'perf'];

/** Never in the customers' build: the developer tools hold tokens and what customers typed. */
export const shouldEnableDebugFeatures = () => debugBuilds.includes(settings.environment);
