/*
 * Carries out the steps of a journey on an app that is rendered in the same process, without a
 * screen. Each launch is a new `Launch`, while storage, recorded calls and errors stay on the
 * driver, which is the phone itself. A step on an element waits through `reach` until a match is
 * in front, then calls its handlers inside `dispatch`, so that the change is drawn before the next
 * look. Until the app has been launched, the `app` getter throws.
 */
import { setTimeout as wait } from 'node:timers/promises';
import {
  type Driver,
  describeQuery,
  LONG_PRESS,
  PHONE_SIZE,
  type Query,
  type StoredTexts,
  type Travel,
} from '../driver';
import { until } from '../until';
import { Launch } from './Launch';
import { mockStorage } from './native/device';
import type { Input } from './native/views';
import { Phone } from './Phone';
import { faultsOf, frontWindow, inReach, type ShownView, search, shownViews, stateOf, textOf } from './screen';
import { changeText, pan, panAround, scrollTo, touchOn } from './touches';

/** How long a step lets the app's running calls end first. A person is never faster than that. */
const SETTLING_TIME = 300;

/** The app on React Native's renderer for Android or iOS, as jest's project says. It sees no layout. */
export class PhoneDriver extends Phone implements Driver {
  readonly platform: 'android' | 'ios' = require('react-native').Platform.OS;
  private running?: Launch;
  /** Of the lists that were scrolled since the last press, by their place in the tree. */
  private readonly offsets = new Map<string, number>();

  get hasLaunched() {
    return this.running !== undefined;
  }

  async launch(link?: string) {
    await this.quit();
    this.running = new Launch(this, { link });
  }

  async launchByMessage(data: object) {
    await this.quit();
    this.running = new Launch(this, { messageData: data });
  }

  async quit() {
    await this.running?.quit();
    this.running = undefined;
  }

  async openLink(url: string) {
    await this.tell('link', { url });
  }

  async setInForeground(isInForeground: boolean) {
    if (this.platform === 'ios' && !isInForeground) await this.tell('appState', 'inactive');
    await this.tell('appState', isInForeground ? 'active' : 'background');
  }

  async setOnline(isOnline: boolean) {
    this.isOnline = isOnline;
    // The flag outlives launches, so it can be set before the app is opened; only a running app is
    // told.
    if (this.running) await this.tell('network');
  }

  async goBack() {
    const views = this.look();
    const window = frontWindow(views);
    await this.app.dispatch(() => {
      if (window?.props.onRequestClose) window.props.onRequestClose();
      else if (this.platform === 'android') this.app.native.DeviceEventEmitter.emit('hardwareBackPress');
      else swipeBack(inReach(views));
    });
  }

  async find(query: Query) {
    // The snapshot is taken first, so the caller gets what was shown when it asked, and the next
    // step starts after the app has settled. With nothing found it returns at once.
    const found = search(this.look(), query).map(stateOf);
    if (found.length) await this.settle();
    return query.nth === undefined ? found : found.slice(query.nth, query.nth + 1);
  }

  async screenText() {
    return this.look().map(textOf).filter(Boolean).join(' | ');
  }

  async press(query: Query, how: 'once' | 'twice' | 'long') {
    const { down, up, hold } = await this.reach(query, touchOn);
    this.offsets.clear();
    await this.app.dispatch(down);
    if (how === 'long') await wait(LONG_PRESS);
    await this.app.dispatch(() => {
      // For "twice" the first `down` has already been dispatched, so up, down, up completes two
      // presses. A long press calls `hold` in place of `up`, or `up` if the touch has no `hold`.
      for (const step of { once: [up], twice: [up, down, up], long: [hold ?? up] }[how]) step();
    });
  }

  async drag(query: Query, travel: Travel) {
    const gesture = await this.reach(query, panAround);
    await this.app.dispatch(() => pan(gesture, travel));
  }

  async fill(query: Query, text: string) {
    const input = await this.focus(query);
    await this.app.dispatch(() => changeText(input, text));
  }

  async typeKeys(query: Query, keys: string) {
    await this.press(query, 'once');
    for (const key of keys) {
      // Looked up anew for each key, because a key may move the focus to another input. A key is
      // dropped while no input has the focus.
      const field = this.look().find(({ props }) => props.input?.isFocused());
      if (field) await this.app.dispatch(() => changeText(field.props.input, stateOf(field).value + key));
    }
  }

  async submit(query: Query) {
    const input = await this.focus(query);
    const nativeEvent = { text: input.props.value ?? input.typed ?? '' };
    await this.app.dispatch(() => input.props.onSubmitEditing?.({ nativeEvent } as never));
  }

  async scroll(inside?: Query) {
    const isList = ({ type }: ShownView) => type === 'RCTScrollView';
    // A path runs from the view outwards, so this finds the innermost list around the match.
    const lists = inside
      ? [await this.reach(inside, ({ path }) => path.find(isList))]
      : inReach(this.look()).filter((view) => isList(view) && !view.props.horizontal);
    for (const list of lists) {
      const place = list.path.map(({ type }) => type).join();
      // On the 390 by 844 screen an upright list goes to 675.2, then to 1350.4; a sideways one
      // goes to 312 first. A fifth of the screen overlaps.
      const offset = (this.offsets.get(place) ?? 0) + 0.8 * PHONE_SIZE[list.props.horizontal ? 'width' : 'height'];
      this.offsets.set(place, offset);
      await this.app.dispatch(() => scrollTo(list, offset));
    }
    await this.settle();
  }

  async pullToRefresh() {
    const refresh = await until('a list that can be pulled', () =>
      inReach(this.look())
        .map(({ props }) => props.refreshControl?.props.onRefresh)
        .find(Boolean),
    );
    await this.app.dispatch(refresh);
  }

  async pressBackdrop() {
    const backdrop = inReach(this.look()).find(({ props }) => /backdrop/i.test(props.testID ?? ''));
    const touch = backdrop && touchOn(backdrop);
    if (touch) for (const step of [touch.down, touch.up]) await this.app.dispatch(step);
  }

  async readStorage() {
    return { plain: Object.fromEntries(this.plainStorage), secure: Object.fromEntries(this.keychain) };
  }

  async writeStorage({ plain, secure }: StoredTexts) {
    await this.quit();
    for (const [key, text] of Object.entries(plain)) this.plainStorage.set(key, text);
    // Through the app's own adapter, which renames the keys and lists them.
    jest.resetModules();
    // The mock has to be set between the reset and the `require`, so that the adapter is loaded
    // anew on top of this phone's storage.
    mockStorage(this);
    const { secureStorage } = require('kad-platform/secure-storage') as typeof import('kad-platform/secure-storage');
    for (const [key, text] of Object.entries(secure)) await secureStorage.set(key, text);
  }

  async holdAnswers(path: RegExp) {
    const hold = { path, answers: [] as (() => void)[] };
    this.holds.add(hold);
    return async () => {
      await until(`a call to ${path}`, () => hold.answers.length > 0);
      // At least one call has been held by now, so a story cannot release too early. The hold goes
      // before the delivery, so that it catches no later answers.
      this.holds.delete(hold);
      for (const deliver of hold.answers) deliver();
      await this.settle();
    };
  }

  async shortenTimeout(path: RegExp) {
    this.shortTimeouts.push(path);
  }

  private get app() {
    if (!this.running) throw new Error('The app has not been opened.');
    return this.running;
  }

  private async tell(event: string, value?: unknown) {
    await this.app.dispatch(() => this.app.events.emit(event, value));
  }

  private look() {
    const views = shownViews(this.app.views);
    this.errors.push(...faultsOf(views));
    return views;
  }

  private async settle() {
    const end = Date.now() + SETTLING_TIME;
    // Waits at least 10 ms, which gives a call started by the last step time to begin, and stops
    // after about 300 ms even if a call is still held.
    do await wait(10);
    while (this.app.runningCalls > 0 && Date.now() < end);
  }

  /** Waits until a match is in front and `take` can do something with it. */
  private async reach<Taken>(query: Query, take: (view: ShownView) => Taken | undefined) {
    const find = () => {
      const view = search(inReach(this.look()), query)[query.nth ?? 0];
      // When `take` returns undefined the match counts as not ready and the waiting goes on;
      // `focus` uses this to wait for a disabled input.
      return view && take(view);
    };
    // Finds the match, settles, and finds it again: calls that end meanwhile may redraw, disable
    // or cover the view, and the first result would then carry old handlers. If the second look
    // fails, the waiting goes on.
    return await until(`${describeQuery(query)} to be in front and enabled`, async () => {
      if (!find()) return undefined;
      await this.settle();
      return find();
    });
  }

  private async focus(query: Query) {
    const input = await this.reach<Input>(query, (view) => (stateOf(view).disabled ? undefined : view.props.input));
    await this.app.dispatch(() => input.focus());
    return input;
  }
}

/** An iPhone has no button: a window is left by the screen reader's gesture, a screen by a swipe from the edge. */
function swipeBack(views: ShownView[]) {
  const escapable = views.findLast(({ props }) => props.onAccessibilityEscape);
  if (escapable) return escapable.props.onAccessibilityEscape();
  // The stack must have a second child, because the only screen of a stack has nothing beneath it
  // to swipe back to.
  const screen = views.findLast(
    ({ type, path: [, stack] }) => type === 'RNSScreen' && stack?.type === 'RNSScreenStack' && stack.children?.[1],
  );
  if (!screen || screen.props.gestureEnabled === false) return;
  const { preventNativeDismiss, onNativeDismissCancelled, onDismissed } = screen.props;
  // If the app prevents the dismissal, it is told of the cancelled swipe and the screen stays.
  (preventNativeDismiss ? onNativeDismissCancelled : onDismissed)({ nativeEvent: { dismissCount: 1 } });
}
