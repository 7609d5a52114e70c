/*
 * Plays the page inside a web view: it fetches an address, runs the HTML with its scripts in
 * jsdom, and turns the elements into views that the steps can search, press and type into. `open`
 * starts from the props' source. Links, forms and scripted redirects come back through `goTo`,
 * which asks the app, then `load`, then `show`, which replaces the window. Late work is dropped by
 * two checks: a counter for fetches, and the current window for queued tasks.
 */
import type { DOMWindow } from 'jsdom';
import type { WebViewProps } from 'react-native-webview';
import { requireInNode } from '../Phone';
import type { HostNode } from '../screen';

const nodeFetch = fetch;

type Navigable = DOMWindow & { goTo?(url: string, request?: RequestInit): void };

function loadJsdom() {
  // jsdom does not follow links or `location.href = …`: this is where it would.
  const { serializeURL } = requireInNode('whatwg-url');
  requireInNode('jsdom/lib/jsdom/living/window/navigation').navigate = (window: Navigable, url: object) =>
    window.goTo?.(serializeURL(url));
  return requireInNode('jsdom') as typeof import('jsdom');
}

/** The page in a web view, in jsdom. It reports to the view's props as the native one does. */
export class WebPage {
  private window?: DOMWindow;
  private lastLoad = 0;

  constructor(
    private readonly props: () => WebViewProps,
    private readonly errors: string[],
  ) {}

  open() {
    const { source } = this.props();
    if (source && 'uri' in source) this.load(source.uri, source as RequestInit);
    else if (source) this.show(source.baseUrl ?? 'about:blank', source.html);
  }

  close() {
    // Raising the counter makes a fetch that is still under way end without showing its page.
    this.lastLoad++;
    this.window?.close();
    this.window = undefined;
  }

  read() {
    return this.window ? [viewOf(this.window.document.body)].flat() : [];
  }

  private goTo(url: string, request?: RequestInit) {
    // Only an explicit false stops the navigation; a missing handler or an undefined answer lets
    // it go on. The first address, from `open`, is not asked about.
    if (this.props().onShouldStartLoadWithRequest?.({ url, isTopFrame: true } as never) === false) return;
    this.load(url, request);
  }

  private async load(url: string, { method, headers, body }: RequestInit = {}) {
    const load = ++this.lastLoad;
    this.report('onLoadStart', { url });
    // Redirects are left to the code below, so that each passes through `goTo`, where the app can
    // stop it; the next request is then a plain GET. A failed fetch gives undefined instead of
    // throwing.
    const response = await nodeFetch(url, { method, headers, body, redirect: 'manual' }).catch(() => undefined);
    const html = await response?.text().catch(() => undefined);
    if (load !== this.lastLoad) return;
    if (!response || html === undefined) {
      this.report('onError', { url, description: 'No connection', code: -1 });
      return this.report('onLoadEnd', { url });
    }
    const location = response.headers.get('location');
    if (location) return this.goTo(new URL(location, url).href);
    if (!response.ok) this.report('onHttpError', { url, description: '', statusCode: response.status });
    this.show(url, html);
  }

  private show(url: string, html: string) {
    const { JSDOM, VirtualConsole } = loadJsdom();
    const virtualConsole = new VirtualConsole().on('jsdomError', ({ message }) => {
      if (message.includes('Uncaught')) this.errors.push(`In the web view at ${url}: ${message}`);
    });
    this.close();
    const beforeParse = (window: DOMWindow) => {
      // The window is kept before parsing starts, because the page's scripts may redirect or post
      // a message while it is parsed, and `later` drops tasks of any window but the current one.
      this.window = window;
      this.connect(window, url);
    };
    new JSDOM(html, { url, runScripts: 'dangerously', pretendToBeVisual: true, virtualConsole, beforeParse });
  }

  private connect(window: DOMWindow, url: string) {
    // Runs the task after the current script has finished, and only if this page is still the one
    // shown, so a replaced page can neither navigate nor post messages.
    const later = (task: () => void) => setTimeout(() => this.window === window && task());
    const goTo = (...request: Parameters<WebPage['goTo']>) => later(() => this.goTo(...request));
    const submit = (form: HTMLFormElement, button?: HTMLButtonElement | null) => {
      // `FormData` made from a form alone leaves out its buttons, so the pressed one is added: a
      // code of 123 and the button `go` give `code=123&go=yes`.
      const fields = [...new window.FormData(form), ...(button?.name ? [[button.name, button.value]] : [])];
      const body = new URLSearchParams(fields as string[][]).toString();
      const headers = { 'content-type': 'application/x-www-form-urlencoded' };
      if (form.method === 'post') goTo(form.action, { method: 'POST', headers, body });
      else goTo(`${form.action.split('?')[0]}?${body}`);
    };

    Object.assign(window, {
      goTo,
      fetch: (address: string, request?: RequestInit) => nodeFetch(new URL(address, url).href, request),
      ReactNativeWebView: { postMessage: (data: string) => later(() => this.report('onMessage', { url, data })) },
    });
    // A script's call of `form.submit()` fires no submit event, so the listener below would miss
    // it.
    window.HTMLFormElement.prototype.submit = function (this: HTMLFormElement) {
      submit(this);
    };
    let pressed: HTMLButtonElement | null = null;
    window.addEventListener('click', ({ target }) => {
      // The click comes before the submit event, so this tells which button sent the form.
      pressed = (target as Element).closest('button, input[type=submit]');
    });
    window.addEventListener('submit', (event) => {
      if (!event.defaultPrevented) submit(event.target as HTMLFormElement, pressed);
      event.preventDefault();
    });
    window.addEventListener('load', () => {
      window.eval(this.props().injectedJavaScript ?? '');
      this.props().onNavigationStateChange?.({ url, loading: false } as never);
      this.report('onLoadEnd', { url });
    });
    // Parsing has not begun here, so this script runs before the page's own; `injectedJavaScript`
    // waits for the load event.
    window.eval(this.props().injectedJavaScriptBeforeContentLoaded ?? '');
  }

  private report(name: 'onError' | 'onHttpError' | 'onMessage' | 'onLoadStart' | 'onLoadEnd', nativeEvent: object) {
    this.props()[name]?.({ nativeEvent } as never);
  }
}

/** An element as the native view that it would be, so that the same search finds it. */
function viewOf(element: HTMLElement): HostNode | [] {
  const window = element.ownerDocument.defaultView as unknown as DOMWindow;
  if (window.getComputedStyle(element).display === 'none') return [];
  const field = element as HTMLInputElement;
  const props = {
    testID: element.dataset.testid,
    'aria-label': element.getAttribute('aria-label') ?? field.labels?.[0]?.textContent,
    'aria-disabled': field.disabled,
    'aria-checked': field.checked,
    onPress: () => element.click(),
  };
  if (element.matches('textarea, input:not([type=submit], [type=checkbox], [type=radio])')) {
    const onChangeText = (text: string) => {
      field.value = text;
      // Setting `value` by script fires no events, so without these the page's own listeners would
      // miss the text.
      for (const type of ['input', 'change']) field.dispatchEvent(new window.Event(type, { bubbles: true }));
    };
    const onSubmitEditing = () => field.form?.requestSubmit();
    const input = { props: { onChangeText, onSubmitEditing }, focus: () => field.focus(), isFocused: () => false };
    return {
      type: 'TextInput',
      props: { ...props, value: field.value, placeholder: field.placeholder, input },
      children: [],
    };
  }
  // Such a button has no text child: its caption is its `value`.
  if (element.matches('input[type=submit]')) return { type: 'Text', props, children: [field.value] };
  const children = [...element.childNodes].flatMap<HostNode | string>((child) => {
    if (child.nodeType === child.TEXT_NODE) return child.textContent ?? '';
    return child.nodeType === child.ELEMENT_NODE ? viewOf(child as HTMLElement) : [];
  });
  return { type: 'Text', props, children };
}
