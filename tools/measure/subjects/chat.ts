import type { Browser } from 'playwright-core';
import { asks, opensTheChat, steersTheAnswer } from '../../../e2e/assistant/chatSteps';
import { type Bench, type Figure, openPhone } from '../bench';

const EARLIER_EXCHANGES = 10;
const PARAGRAPH = `${'Stir the **sauce** gently, and taste it again. '.repeat(6)}Then wait.`;
const LONG_ANSWER = `Begin.\n\n${Array(10).fill(PARAGRAPH).join('\n\n').padEnd(2986, '.')} Done.`;
/** A single tick is too short to time. */
const SAMPLE = 100;

/**
 * Runs in the page. A tick is the typewriter's timer with the render that follows it. React keeps an element's props on
 * it, and replaces them when it renders the element again.
 */
const WATCH_TICKS = `{
  const propsOf = (element) => Object.entries(element).find(([key]) => key.startsWith('__reactProps'))[1];
  const thumbs = [...document.querySelectorAll('[data-testid="nimbi-chat-feedback-like"]')];
  const answers = thumbs.map((thumb) => thumb.parentElement.parentElement);
  const earlier = answers.flatMap((answer) => [answer.previousElementSibling, answer]);
  const { setTimeout } = window;
  window.ticks = [];
  window.setTimeout = (callback, delay, ...rest) => {
    if (delay !== 16) return setTimeout(callback, delay, ...rest);
    return setTimeout(async () => {
      const known = earlier.map(propsOf);
      const begin = performance.now();
      callback();
      await Promise.resolve();
      const duration = performance.now() - begin;
      const redrawn = earlier.filter((element, index) => propsOf(element) !== known[index]).length;
      window.ticks.push({ duration, redrawn, of: earlier.length });
    }, delay);
  };
}`;

export async function measure({ browser, url }: Bench): Promise<Figure[]> {
  const typewriter = await measureTypewriter(browser, url);
  return [
    {
      what: 'Earlier messages rendered by one tick',
      value: `${typewriter.redrawn} of ${typewriter.of}`,
      about: 'should be 0',
    },
    {
      what: '  a last tick of 3,000 characters',
      value: `${typewriter.last.toFixed(1)} ms`,
      about: `a first: ${typewriter.first.toFixed(1)} ms`,
    },
  ];
}

/** An answer of 3,000 characters is typed out under 20 earlier messages. Times are those of one tick. */
async function measureTypewriter(browser: Browser, url: string) {
  const { context, page, backend, customer } = await openPhone(browser, url);
  await opensTheChat(customer);
  for (let nth = 0; nth < EARLIER_EXCHANGES; nth++) {
    await asks(customer, 'coffee');
    await customer.sees('Like response', { nth });
  }

  await page.evaluate(WATCH_TICKS);
  await steersTheAnswer(backend, { events: [{ event: 'final_output', data: { chatId: 'long', text: LONG_ANSWER } }] });
  await asks(customer, 'Tell me more');
  await page.getByText('Done.').waitFor({ timeout: 180_000 });
  const ticks = await page.evaluate<{ duration: number; redrawn: number; of: number }[]>('window.ticks');
  await context.close();

  const average = (sample: typeof ticks) => sample.reduce((sum, { duration }) => sum + duration, 0) / sample.length;
  return {
    redrawn: Math.max(...ticks.map(({ redrawn }) => redrawn)),
    of: ticks[0]?.of ?? 0,
    first: average(ticks.slice(0, SAMPLE)),
    last: average(ticks.slice(-SAMPLE)),
  };
}
