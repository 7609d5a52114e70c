import type { Query, ShownElement, Target } from '../driver';

/** A native view as the test renderer gives it. */
export interface HostNode {
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: the props of every kind of native view
  props: Record<string, any>;
  children: (HostNode | string)[] | null;
}

/** A view that is on the screen. */
export interface ShownView extends HostNode {
  /** Itself, then the views around it, from the inside out. */
  path: ShownView[];
}

export const styleOf = ({ props }: HostNode): Record<string, unknown> =>
  Object.assign({}, ...[props.style].flat(Number.POSITIVE_INFINITY).filter(Boolean));

function isHidden(node: HostNode) {
  const { type, props } = node;
  const isScreenBehind = type === 'RNSScreen' && (props['aria-hidden'] === true || props.activityState < 2);
  return isScreenBehind || styleOf(node).display === 'none';
}

/** All that is shown, in the order of the page. A web view's page counts as its children. */
export function shownViews(nodes: (HostNode | string)[], around: ShownView[] = []): ShownView[] {
  return nodes.flatMap((node) => {
    if (typeof node === 'string' || isHidden(node)) return [];
    const view: ShownView = { ...node, path: [] };
    view.path = [view, ...around];
    return [view, ...shownViews(node.type === 'WebView' ? node.props.readPage() : (node.children ?? []), view.path)];
  });
}

const contentOf = (node: HostNode | string): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(contentOf).join('');

export function textOf(view: HostNode) {
  if (view.type === 'RNSScreenStackHeaderConfig') return view.props.hidden ? '' : (view.props.title ?? '');
  return view.type === 'Text' ? contentOf(view) : '';
}

const tidy = (text: string) => text.replace(/\s+/g, ' ').trim();

/** By the same rules as Playwright's `getByText`. */
function fits(text: string | undefined, wanted: string | RegExp, isWhole: boolean) {
  if (!text) return false;
  if (typeof wanted !== 'string') return wanted.test(text);
  return isWhole ? tidy(text) === tidy(wanted) : tidy(text).toLowerCase().includes(tidy(wanted).toLowerCase());
}

function matching(views: ShownView[], target: Target, kind: Query['kind']) {
  const found = views.filter((view) => {
    const { props } = view;
    if (typeof target === 'object' && 'testId' in target) return fits(props.testID, target.testId, true);
    const label = props['aria-label'] ?? props.accessibilityLabel;
    if (kind === 'text') return fits(textOf(view), target, false);
    if (kind === 'control') return fits(label, target, true) || fits(textOf(view), target, true);
    return view.type === 'TextInput' && (fits(label, target, false) || fits(props.placeholder, target, false));
  });
  // Of texts within texts, the innermost that fits.
  const outer = new Set(found.flatMap(({ path }) => path.slice(1).filter(({ type }) => type === 'Text')));
  return found.filter((view) => !outer.has(view));
}

/** All that matches, whatever the query's `nth`. */
export function search(views: ShownView[], { target, kind, near }: Query) {
  const found = matching(views, target, kind);
  if (!near) return found;
  const anchors = new Set([...matching(views, near, 'text'), ...matching(views, near, 'control')]);
  const anchor = views.find((view) => anchors.has(view));
  const holding = (around: ShownView) => found.filter(({ path }) => path.indexOf(around) > 0);
  return anchor?.path.map(holding).find((inside) => inside.length > 0) ?? [];
}

export function stateOf(view: ShownView): ShownElement {
  const is = (state: string) =>
    view.path.some(({ props }) => (props[`aria-${state}`] ?? props.accessibilityState?.[state]) === true);
  const { editable, readOnly, value, defaultValue, input } = view.props;
  return {
    text: textOf(view) || contentOf(view),
    value: view.type === 'TextInput' ? (value ?? input.typed ?? defaultValue ?? '') : undefined,
    disabled: is('disabled') || editable === false || readOnly === true,
    checked: is('checked') || value === true,
    selected: is('selected'),
  };
}

/** The window that takes the touches, if one is open. */
export const frontWindow = (views: ShownView[]) =>
  views
    .filter(({ type, props }) => type === 'Window' && props.takesTouches)
    .sort((one, other) => one.props.order - other.props.order)
    .at(-1);

/** Leaves out what lies under a window, or under the loader (in an `InertView`). */
export function inReach(views: ShownView[]) {
  const front = frontWindow(views);
  return views.filter(({ path }) => {
    const depth = path.findIndex(({ type }) => type === 'Window');
    const window = path[depth];
    if (front && window !== front && window?.props.takesTouches !== false) return false;
    const inWindow = window ? path.slice(0, depth) : path;
    return !inWindow.some(({ props }) => props.accessibilityElementsHidden && props.collapsable === false);
  });
}

const BROWSER_UNIT = /^-?[\d.]+(px|r?em|vh|vw)$|^(calc|var)\(|^(fit|max|min)-content$/;
const BROWSER_VALUES = { position: /fixed|sticky/, display: /block|inline|grid/, overflow: /auto/ };

/** What a browser draws and a phone refuses. */
export function faultsOf(views: ShownView[]) {
  return views.flatMap((view) => {
    const holdsText = view.path.some(({ type }) => /Text|TSpan/.test(type));
    const strays = holdsText ? [] : (view.children ?? []).filter((child) => typeof child === 'string' && child);
    const styles = Object.entries(styleOf(view)).filter(
      ([name, value]) =>
        typeof value === 'string' &&
        (BROWSER_UNIT.test(value) || BROWSER_VALUES[name as keyof typeof BROWSER_VALUES]?.test(value)),
    );
    return [
      ...strays.map((text) => `"${text}" stands outside a <Text>.`),
      ...styles.map(([name, value]) => `Phones do not know the style ${name}: "${value}".`),
    ];
  });
}
