import {
  type Driver,
  describeQuery,
  type Place,
  type Query,
  type ShownElement,
  type Target,
  type Travel,
} from '../drivers/driver';
import { until } from '../drivers/until';
import type { Backend } from './backend';
import { NALEDI } from './people';
import { signedInStorage } from './signedInStorage';

/** A customer with a phone, who finds things by what is written on them. Every step waits for what it needs. */
export class Customer {
  constructor(
    private readonly driver: Driver,
    private readonly backend: Backend,
  ) {}

  get platform() {
    return this.driver.platform;
  }

  // The app and the phone

  /** From its icon, or by a link. */
  async opensTheApp(link?: string) {
    await this.driver.launch(link);
  }

  /** By a press on a push message, while the app is closed. Phones only. */
  async opensTheAppByMessage(data: object) {
    await this.driver.launchByMessage(data);
  }

  /** Opens the app on a phone where this customer signed in earlier. */
  async isSignedIn(mobile = NALEDI, { link }: { link?: string } = {}) {
    await this.driver.writeStorage(signedInStorage(await this.backend.session(mobile)));
    await this.opensTheApp(link);
  }

  /** Closes the app and starts it again. */
  async relaunchesTheApp() {
    await this.driver.launch();
  }

  /** While the app is running. In the browser, the page loads anew. */
  async opensTheLink(link: string) {
    await this.driver.openLink(link);
  }

  /** The app goes into the background and comes back. */
  async looksAtAnotherApp(meanwhile?: () => Promise<unknown>) {
    await this.driver.setInForeground(false);
    await meanwhile?.();
    await this.driver.setInForeground(true);
  }

  /** With Android's button, the iPhone's swipe or the browser's arrow. */
  async goesBack() {
    await this.driver.goBack();
  }

  async losesTheNetwork() {
    await this.driver.setOnline(false);
  }

  async findsTheNetworkAgain() {
    await this.driver.setOnline(true);
  }

  /** Holds back the answers of paths that match the regular expression, until the returned function is called. */
  waitsForAnswersFrom(path: string) {
    return this.driver.holdAnswers(new RegExp(path));
  }

  /** Calls to a path time out after half a second on this phone, not after thirty. */
  async soonGivesUpOn(path: string) {
    await this.driver.shortenTimeout(new RegExp(path));
  }

  // Reading

  /** A part of a text is enough. Gives the whole of it. */
  async reads(target: Target, place?: Place) {
    const query: Query = { target, kind: 'text', ...place };
    return (await until(describeQuery(query), async () => (await this.driver.find(query))[0])).text;
  }

  async readsNoMore(target: Target, place?: Place) {
    await this.waitUntilGone({ target, kind: 'text', ...place });
  }

  /** The texts of all that matches, in the order of the page, once there is one. */
  async readsAll(target: Target, place?: Place) {
    await this.reads(target, place);
    return (await this.driver.find({ target, kind: 'text', ...place })).map(({ text }) => text);
  }

  /** A control or picture by its whole text or label, in a given state: `sees('Next', { disabled: true })`. */
  async sees(target: Target, { near, nth, ...state }: Place & Partial<ShownElement> = {}) {
    const query: Query = { target, kind: state.value === undefined ? 'control' : 'field', near, nth };
    const isInState = (element: ShownElement) =>
      Object.entries(state).every(([name, value]) => element[name as keyof ShownElement] === value);
    let found: ShownElement[] = [];
    await until(
      () => `${describeQuery(query)} with ${JSON.stringify(state)}; found ${JSON.stringify(found)}`,
      async () => {
        found = await this.driver.find(query);
        return found.some(isInState);
      },
    );
  }

  async seesNoMore(target: Target, place?: Place) {
    await this.waitUntilGone({ target, kind: 'control', ...place });
  }

  // Touching

  /** What it says must be all that it says: "Continue" is not "Continue With WhatsApp". */
  async presses(target: Target, place?: Place) {
    await this.driver.press({ target, kind: 'control', ...place }, 'once');
  }

  /** Before the app can answer the first press. */
  async pressesTwice(target: Target, place?: Place) {
    await this.driver.press({ target, kind: 'control', ...place }, 'twice');
  }

  async longPresses(target: Target, place?: Place) {
    await this.driver.press({ target, kind: 'control', ...place }, 'long');
  }

  async swipes(target: Target, { dx = 0, dy = 0, ...place }: Partial<Travel> & Place) {
    await this.driver.drag({ target, kind: 'control', ...place }, { dx, dy });
  }

  async tapsBesideTheDialog() {
    await this.driver.pressBackdrop();
  }

  /** Replaces what the field holds. */
  async types(field: Target, text: string, place?: Place) {
    await this.driver.fill({ target: field, kind: 'field', ...place }, text);
  }

  /** The keyboard's return key. */
  async submits(field: Target, place?: Place) {
    await this.driver.submit({ target: field, kind: 'field', ...place });
  }

  /** Down the page until a list has drawn it; with `along`, through the shelf or list that now shows that. */
  async scrollsTo(target: Target, { along }: { along?: Target } = {}) {
    const query: Query = { target, kind: 'text' };
    await until(`${describeQuery(query)} while scrolling`, async () => {
      if ((await this.driver.find(query)).length) return true;
      await this.driver.scroll(along ? { target: along, kind: 'text' } : undefined);
      return false;
    });
  }

  async pullsToRefresh() {
    await this.driver.pullToRefresh();
  }

  // Signing in

  /** On the first launch, the four pages before the number. */
  async readsTheIntro() {
    for (const _page of ['groceries', 'easy', 'fast', 'savings']) await this.presses('Next');
  }

  /** From the first launch to the PIN page. */
  async asksForAPin(mobile: string) {
    if (!this.driver.hasLaunched) await this.opensTheApp();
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
    // By test id: the first box's label changes with what is wrong.
    await this.driver.typeKeys({ target: { testId: /otp-boxone-txtbx$/ }, kind: 'field' }, pin);
  }

  async confirmsTheBirthDateOf(mobile: string) {
    const { birthDate } = await this.backend.customer(mobile);
    await this.types('Date of Birth', birthDate.split('-').reverse().join('/'));
    await this.presses('Continue');
  }

  /** The whole way on a new phone, which asks for the date of birth too. `isSignedIn` is the short one. */
  async signsIn(mobile = NALEDI) {
    await this.asksForAPin(mobile);
    await this.typesThePinSentTo(mobile);
    await this.confirmsTheBirthDateOf(mobile);
  }

  /** Home greets the regular customer with a pop-up. */
  async declinesThePopUps() {
    await this.presses('Maybe Later');
  }

  // What the app keeps and tells

  /** What the app keeps in plain storage and in the keychain, each as one text. */
  async storage() {
    const { plain, secure } = await this.driver.readStorage();
    return { plain: Object.values(plain).join('\n'), secure: Object.values(secure).join('\n') };
  }

  /** Whatever the app keeps on the phone, secrets included. */
  async everythingOnThePhone() {
    return Object.values(await this.storage()).join('\n');
  }

  /** The events that a service ("analytics", "attribution", "marketing", …) has been sent so far. */
  events(service = 'analytics') {
    return this.driver.recorded.filter((call) => call.service === service);
  }

  /** Waits for an event, and gives the parameters of the latest of that name. */
  async isTracked<Parameters = Record<string, unknown>>(name: string, service?: string) {
    const event = await until(
      () => `the event "${name}" among: ${this.events(service).map((each) => each.name)}`,
      () => this.events(service).findLast((each) => each.name === name),
    );
    return event.data as Parameters;
  }

  /** Waits until the app has handed an address to another app, such as the browser. */
  async isSentTo(link: RegExp) {
    return await until(
      () => `a link like ${link} among: ${this.driver.openedLinks}`,
      () => this.driver.openedLinks.find((each) => link.test(each)),
    );
  }

  private async waitUntilGone(query: Query) {
    await until(`${describeQuery(query)} to go`, async () => (await this.driver.find(query)).length === 0);
  }
}
