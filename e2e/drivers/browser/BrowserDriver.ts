import type { ElementHandle, Page } from '@playwright/test';
import type { RecordedCall } from 'kad-platform/recorder';
import {
  type Driver,
  describeQuery,
  LONG_PRESS,
  PHONE_SIZE,
  type Query,
  SHORT_TIMEOUT,
  type StoredTexts,
  type Travel,
} from '../driver';
import { until } from '../until';
import { accessibilityFaults } from './accessibility';
import { locate } from './locate';

/** After this long, a gesture's speed has fallen to nothing. */
const FINGER_REST = 60;

const ACTION_TIME_LIMIT = 40_000;

/** The built app in a page of Chromium. A web view is a frame there, and is searched like the page itself. */
export class BrowserDriver implements Driver {
  readonly platform = 'browser';
  readonly recorded: RecordedCall[] = [];
  readonly openedLinks: string[] = [];
  readonly errors: string[] = [];
  hasLaunched = false;

  private constructor(
    private readonly page: Page,
    private readonly url: string,
  ) {}

  static async attach(page: Page, url: string) {
    const driver = new BrowserDriver(page, url);
    page.setDefaultTimeout(ACTION_TIME_LIMIT);
    page.on('pageerror', (error) => driver.errors.push(error.stack || String(error)));
    await page.exposeFunction('onRecordedCall', (call: RecordedCall) => driver.recorded.push(call));
    await page.exposeFunction('onOpenedLink', (link: string) => driver.openedLinks.push(link));
    // The app opens a link by clicking an anchor of its own making.
    await page.addInitScript(`HTMLAnchorElement.prototype.click = function () {
      if (this.download || window !== top) HTMLElement.prototype.click.call(this);
      else onOpenedLink(this.href);
    }`);
    // The headless shell refuses notifications before anyone has been asked.
    await page.addInitScript(
      `Object.defineProperty(Notification, 'permission', { value: 'default', configurable: true })`,
    );
    return driver;
  }

  async launch(link?: string) {
    if (this.hasLaunched && !link) await this.page.reload();
    else await this.page.goto(this.url + (link ? `/?link=${encodeURIComponent(link)}` : '/'));
    this.hasLaunched = true;
  }

  async launchByMessage() {
    throw new Error('A closed page gets no push messages: use journey.onPhones.');
  }

  /** A browser hands no link to a page that is running. */
  async openLink(link: string) {
    await this.launch(link);
  }

  async setInForeground(isInForeground: boolean) {
    await this.page.evaluate(
      (value) => {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      },
      isInForeground ? 'visible' : 'hidden',
    );
  }

  async setOnline(isOnline: boolean) {
    await this.page.context().setOffline(!isOnline);
  }

  async goBack() {
    // `page.goBack` waits for a navigation, and none comes while the app holds "back".
    const session = await this.page.context().newCDPSession(this.page);
    const { currentIndex, entries } = await session.send('Page.getNavigationHistory');
    const before = entries[currentIndex - 1];
    if (before) await session.send('Page.navigateToHistoryEntry', { entryId: before.id });
    // Back on the first page leaves the app, and nothing is drawn any more.
    await this.nextDraw().catch(() => {});
  }

  async find(query: Query) {
    const inFrames = this.page.frames().map((frame) =>
      locate(frame, query)
        .evaluateAll((elements) =>
          elements.map((element) => ({
            text: element.textContent ?? '',
            value: 'value' in element && element.tagName !== 'BUTTON' ? String(element.value) : undefined,
            disabled: element.closest(':disabled, [aria-disabled=true], [readonly]') !== null,
            checked: element.closest(':checked, [aria-checked=true]') !== null,
            selected: element.closest('[aria-selected=true], [aria-pressed=true], [aria-current=true]') !== null,
          })),
        )
        .catch((error) => {
          // A web view may close or move on while it is searched.
          if (frame.parentFrame()) return [];
          throw error;
        }),
    );
    const found = (await Promise.all(inFrames)).flat();
    return query.nth === undefined ? found : found.slice(query.nth, query.nth + 1);
  }

  async screenText() {
    const texts = await Promise.all(this.page.frames().map((frame) => frame.locator('body').innerText()));
    return texts.join('\n').replace(/\s*\n\s*/g, ' | ');
  }

  async press(query: Query, how: 'once' | 'twice' | 'long') {
    await this.touch(query, async (control) => {
      await this.checkAccessibility();
      await control.click({ clickCount: how === 'twice' ? 2 : 1, delay: how === 'long' ? LONG_PRESS : 0 });
    });
  }

  async drag(query: Query, { dx, dy }: Travel) {
    const { x, y, width, height } = await this.touch(query, async (element) => {
      // Waits until the element stands still and nothing covers it.
      await element.hover();
      return (await element.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    });
    const end = [x + width / 2 + dx, y + height / 2 + dy] as const;
    const { mouse } = this.page;
    await mouse.down();
    await mouse.move(...end, { steps: 12 });
    await this.page.waitForTimeout(FINGER_REST);
    await mouse.move(...end);
    await mouse.up();
  }

  async fill(query: Query, text: string) {
    await this.touch(query, (input) => input.fill(text));
  }

  async typeKeys(query: Query, keys: string) {
    await this.press(query, 'once');
    await this.page.keyboard.type(keys);
  }

  async submit(query: Query) {
    await this.touch(query, (input) => input.press('Enter'));
  }

  async scroll(inside?: Query) {
    const start = inside ? await this.inFront(inside) : await this.page.$('body');
    await start?.evaluate((element: Element) => {
      const isWholePage = element === document.body;
      const candidates = isWholePage ? [...element.querySelectorAll('*')] : [];
      for (let above = element.parentElement; above && !isWholePage; above = above.parentElement)
        candidates.push(above);
      for (const list of candidates) {
        const { overflowX, overflowY } = getComputedStyle(list);
        if (/auto|scroll/.test(overflowY)) list.scrollTop += list.clientHeight * 0.8;
        else if (/auto|scroll/.test(overflowX) && !isWholePage) list.scrollLeft += list.clientWidth * 0.8;
        else continue;
        if (!isWholePage) return;
      }
    });
    await this.nextDraw();
  }

  async pullToRefresh() {
    const { mouse } = this.page;
    const middle = PHONE_SIZE.width / 2;
    await mouse.move(middle, 300);
    await mouse.down();
    await mouse.move(middle, 600, { steps: 5 });
    await mouse.up();
  }

  async pressBackdrop() {
    await this.page.mouse.click(5, 5);
    await this.nextDraw();
  }

  async readStorage() {
    const entries = await this.page.evaluate(() => Object.entries(localStorage));
    const under = (prefix: string) =>
      Object.fromEntries(
        entries.flatMap(([key, text]) => (key.startsWith(prefix) ? [[key.slice(prefix.length), text]] : [])),
      );
    return { plain: under('plain:'), secure: under('secure:') };
  }

  async writeStorage(texts: StoredTexts) {
    // Storage belongs to an origin: an empty page of it is opened, so that the app is not running meanwhile.
    const empty = `${this.url}/empty`;
    await this.page.route(empty, (route) => route.fulfill({ contentType: 'text/html', body: '' }), { times: 1 });
    await this.page.goto(empty);
    this.hasLaunched = false;
    await this.page.evaluate((parts) => {
      for (const [part, entries] of Object.entries(parts)) {
        for (const [key, text] of Object.entries<string>(entries)) localStorage.setItem(`${part}:${key}`, text);
      }
    }, texts);
  }

  async holdAnswers(path: RegExp) {
    let isHolding = true;
    const held: (() => Promise<void>)[] = [];
    await this.page.route(
      ({ pathname }) => isHolding && path.test(pathname),
      (route) => {
        // The app may have given the call up by the time that its answer is let through.
        const answer = route.fetch().catch(() => undefined);
        held.push(async () => {
          const response = await answer;
          await (response ? route.fulfill({ response }) : route.abort()).catch(() => {});
        });
      },
    );
    return async () => {
      await until(`a call to ${path}`, () => held.length > 0);
      isHolding = false;
      for (const deliver of held) await deliver();
      await this.nextDraw();
    };
  }

  async shortenTimeout({ source }: RegExp) {
    const script = `{
      const { open } = XMLHttpRequest.prototype;
      XMLHttpRequest.prototype.open = function (method, url) {
        open.call(this, method, url, true);
        if (/${source}/.test(new URL(url, location.href).pathname)) setTimeout(() => (this.timeout = ${SHORT_TIMEOUT}));
      };
    }`;
    await this.page.addInitScript(script);
    if (this.hasLaunched) await this.page.evaluate(script);
  }

  /** Waits for the element and acts on it: once more, if it has been drawn anew or its page was covered meanwhile. */
  private async touch<Result>(query: Query, act: (element: ElementHandle) => Promise<Result>) {
    const touched = await until(describeQuery(query), async () => {
      const element = await this.inFront(query);
      if (!element) return undefined;
      try {
        return { result: await act(element) };
      } catch (error) {
        if (await element.isVisible()) throw error;
        return undefined;
      }
    });
    return touched.result;
  }

  /** An element in a dialog or sheet goes before its like on the page beneath. */
  private async inFront(query: Query) {
    for (const frame of this.page.frames()) {
      // A web view may close or move on while it is searched.
      const elements: ElementHandle[] = await locate(frame, query)
        .elementHandles()
        .catch(() => []);
      if (!elements.length) continue;
      // By the browser's own means: Playwright's selectors would look at every element of the page.
      const index = await frame
        .evaluate(
          ({ shown, nth }) => {
            const reachable = shown.filter((element) => !element.parentElement?.closest('[inert]'));
            const inDialog = reachable.filter((element) => element.parentElement?.closest('[aria-modal=true]'));
            const chosen = inDialog[nth] ?? reachable[nth];
            return chosen ? shown.indexOf(chosen) : -1;
          },
          { shown: elements, nth: query.nth ?? 0 },
        )
        .catch(() => -1);
      if (elements[index]) return elements[index];
    }
    return undefined;
  }

  /** Only with `--axe`: it slows every first visit of a screen. */
  async checkAccessibility() {
    if (process.env.AXE) this.errors.push(...(await accessibilityFaults(this.page)));
  }

  private async nextDraw() {
    await this.page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  }
}
