import type { Locator, Page } from 'playwright-core';
import type { Backend } from './backend';
import { NALEDI } from './people';

const PATIENCE = 15_000;

/** A customer with a phone: finds things by what is written on them. */
export class Customer {
  constructor(
    readonly page: Page,
    private readonly backend: Backend,
  ) {
    page.setDefaultTimeout(PATIENCE);
  }

  async opensTheApp(link?: string) {
    await this.page.goto(this.backend.url + (link ? `/?link=${encodeURIComponent(link)}` : '/'));
  }

  /** Closes the app and starts it again. */
  async relaunchesTheApp() {
    await this.page.reload();
  }

  /** The app goes into the background and comes back. */
  async looksAtAnotherApp() {
    await this.page.evaluate(() => {
      for (const state of ['hidden', 'visible']) {
        Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }
    });
  }

  /** With the phone's own button, or the browser's. */
  async goesBack() {
    const session = await this.page.context().newCDPSession(this.page);
    const { currentIndex, entries } = await session.send('Page.getNavigationHistory');
    const before = entries[currentIndex - 1];
    if (before) await session.send('Page.navigateToHistoryEntry', { entryId: before.id });
    // The app has drawn its answer then.
    await this.page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  }

  /** Holds back what a path answers, until the function that this gives is called. */
  async waitsForAnswersFrom(path: string) {
    let letThrough = () => {};
    const isAllowed = new Promise<void>((resolve) => {
      letThrough = resolve;
    });
    const hasArrived = new Promise<void>((resolve) => {
      this.page.route(path, async (route) => {
        const response = await route.fetch();
        await isAllowed;
        await route.fulfill({ response });
        resolve();
      });
    });
    return () => {
      letThrough();
      return hasArrived;
    };
  }

  /** Calls to a path time out after half a second on this phone, not after thirty. */
  async soonGivesUpOn(path: string) {
    await this.page.addInitScript((wanted) => {
      const { open } = XMLHttpRequest.prototype;
      XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, method: string, url: string) {
        open.call(this, method, url, true);
        if (url.includes(wanted)) setTimeout(() => Object.assign(this, { timeout: 500 }));
      };
    }, path);
  }

  /** On the first launch, the four pages before the number. */
  async readsTheIntro() {
    for (const _page of ['groceries', 'easy', 'fast', 'savings']) await this.presses('Next');
  }

  /** From the first launch to the PIN page. */
  async asksForAPin(mobile: string) {
    if (this.page.url() === 'about:blank') await this.opensTheApp();
    await this.readsTheIntro();
    await this.types('Mobile Number', mobile.replace('+27', '0'));
    await this.presses("Let's Go!");
    await this.reads('ENTER THE ONE-TIME PIN');
  }

  async typesThePinSentTo(identifier: string) {
    await this.typesThePin(await this.backend.pinFor(identifier));
  }

  /** Digit by digit, as on a keyboard. */
  async typesThePin(pin: string) {
    // Its label changes with what is wrong.
    await (await this.shown(this.page.getByTestId(/otp-boxone-txtbx$/))).click();
    await this.page.keyboard.type(pin);
  }

  /** A seeded customer signs in on a new phone, which asks for the date of birth too. */
  async signsIn(mobile = NALEDI) {
    await this.asksForAPin(mobile);
    await this.typesThePinSentTo(mobile);
    await this.confirmsTheBirthDateOf(mobile);
  }

  async confirmsTheBirthDateOf(mobile: string) {
    const { birthDate } = await this.backend.customer(mobile);
    await this.types('Date of Birth', birthDate.split('-').reverse().join('/'));
    await this.presses('Continue');
  }

  async reads(text: string | RegExp) {
    await this.shown(this.page.getByText(text));
  }

  async readsNoMore(text: string | RegExp) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor({ state: 'hidden' });
  }

  /** What it says must be all that it says: "Continue" is not "Continue With WhatsApp". */
  async presses(name: string | RegExp) {
    const exact = { exact: true };
    const control = this.page.getByLabel(name, exact).or(this.page.getByText(name, exact));
    await (await this.shown(control)).click();
  }

  async types(field: string | RegExp, text: string) {
    const { page } = this;
    await (await this.shown(page.getByLabel(field).or(page.getByPlaceholder(field)))).fill(text);
  }

  async tapsBesideTheDialog() {
    await this.page.mouse.click(5, 5);
  }

  /** Whatever the app keeps on the phone, secrets included. */
  async everythingOnThePhone() {
    return this.page.evaluate(() => JSON.stringify({ ...localStorage }));
  }

  async losesTheNetwork() {
    await this.page.context().setOffline(true);
  }

  async findsTheNetworkAgain() {
    await this.page.context().setOffline(false);
  }

  private async shown(candidates: Locator) {
    const found = candidates.filter({ visible: true }).first();
    await found.waitFor();
    return found;
  }
}
