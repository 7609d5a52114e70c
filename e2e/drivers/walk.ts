import { readFileSync, truncateSync } from 'node:fs';
import { Backend, type ReceivedCall } from '../steps/backend';
import { Customer } from '../steps/customer';
import type { BackendProcess } from './backendProcess';
import type { Cast, Driver } from './driver';

const CALLS_SHOWN = 30;

/** A page of products would push everything else out of the report. */
const isLoadedPicture = ({ status, path }: ReceivedCall) =>
  status === 200 && /^\/catalogue\/(v\d\/)?files\//.test(path);

/** Walks one story. Its failure also tells what was on the screen and what the services were asked. */
export async function walk(
  story: (cast: Cast) => Promise<void>,
  driver: Driver & { errors: string[] },
  server: Pick<BackendProcess, 'url' | 'logFile'>,
) {
  const backend = new Backend(server.url);
  await backend.reset();
  truncateSync(server.logFile);
  try {
    await story({ customer: new Customer(driver, backend), backend });
    if (driver.errors.length) throw new Error('The story was walked to its end, but the app reported errors.');
  } catch (error) {
    if (!(error instanceof Object && 'message' in error)) throw error;
    const calls = await backend.requests().catch(() => []);
    const sections = {
      'Errors in the app': [...new Set(driver.errors)].join('\n'),
      'On the screen': await driver.screenText().catch(String),
      'Last calls': calls
        .filter((call) => !isLoadedPicture(call))
        .slice(-CALLS_SHOWN)
        .map(({ status, method, path }) => `${status || '…  '} ${method} ${path}`)
        .join('\n'),
      'The back end printed': readFileSync(server.logFile, 'utf8'),
    };
    const report = Object.entries(sections).flatMap(([title, text]) => (text ? `── ${title}\n${text.trim()}` : []));
    const failure = new Error([error.message, ...report].join('\n\n'));
    const frames = 'stack' in error ? String(error.stack).match(/^ +at .*$/gm) : null;
    // Runners show the source of the first frame: that should be the story's line, not the driver's.
    const ownFrames = frames?.filter((frame) => !/node_modules|node:|e2e\/(drivers|steps)\//.test(frame));
    failure.stack = [`Error: ${failure.message}`, ...(ownFrames?.length ? ownFrames : (frames ?? []))].join('\n');
    throw failure;
  }
}
