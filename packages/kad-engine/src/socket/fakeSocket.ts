/** Plays the socket of a phone or browser for tests: the test says when it opens, fails and receives. */
export class FakeSocket extends EventTarget {
  /**
   * The client compares readyState with WebSocket.OPEN, which is this field once the class is
   * installed.
   */
  static readonly OPEN = 1;
  static all: FakeSocket[] = [];

  static install() {
    FakeSocket.all = [];
    Object.assign(globalThis, { WebSocket: FakeSocket });
  }

  /**
   * The newest socket, so it changes with each reconnection; keep a reference to act on an older
   * one.
   */
  static get latest(): FakeSocket {
    const latest = FakeSocket.all.at(-1);
    if (!latest) throw new Error('No socket was opened');
    return latest;
  }

  readyState = 0;
  sent: string[] = [];
  closedWith: number | undefined;

  constructor(readonly url: string) {
    super();
    FakeSocket.all.push(this);
  }

  send(text: string) {
    this.sent.push(text);
  }

  /**
   * Ends at once and fires the close event before returning, without waiting for a server.
   */
  close(code: number) {
    this.closedWith = code;
    this.drop(code);
  }

  open() {
    this.readyState = 1;
    this.dispatchEvent(new Event('open'));
  }

  /**
   * Fires the error alone; a test that wants the close event after it calls drop too.
   */
  fail() {
    this.readyState = 3;
    this.dispatchEvent(new Event('error'));
  }

  drop(code: number) {
    this.readyState = 3;
    this.dispatchEvent(Object.assign(new Event('close'), { code, reason: '' }));
  }

  receive(data: string) {
    this.dispatchEvent(Object.assign(new Event('message'), { data }));
  }
}
