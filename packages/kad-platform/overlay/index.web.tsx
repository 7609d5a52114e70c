import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { InertViewProps, ModalWindowProps } from './types';

/** The open windows, from back to front. */
let windows: HTMLElement[] = [];

/** Only the window in front is the page's dialog; all behind it are inert. */
function setWindows(next: HTMLElement[]) {
  windows = next;
  const front = windows.at(-1);
  for (const element of windows) {
    element.inert = element !== front;
    element.role = element === front ? 'dialog' : null;
  }
  document.getElementById('root')?.toggleAttribute('inert', front !== undefined);
}

/** A dialog must have a name: without a label it goes by its heading, or else by its first text. */
const firstWordsOf = (element: HTMLElement) =>
  (element.querySelector('[role=heading]') ?? element.querySelector('[dir=auto]'))?.textContent ?? null;

/** A window over all that were mounted before it. It takes the focus, and gives it back when it closes. */
export function ModalWindow({ visible, animationType, transparent, veil, children, ...props }: ModalWindowProps) {
  const { onRequestClose, onDismiss } = props;
  const ref = useRef<HTMLDivElement>(null);
  const content = useRef<View>(null);
  // Read before a field in the window can take the focus.
  const [opener] = useState(() => document.activeElement);

  const requestClose = useEffectEvent(onRequestClose);
  useLayoutEffect(() => {
    const element = ref.current;
    if (!visible || !element) return;
    setWindows([...windows, element]);
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });

    const closeOnEscape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || element !== windows.at(-1)) return;
      event.stopImmediatePropagation();
      requestClose();
    };
    document.addEventListener('keyup', closeOnEscape);
    return () => {
      document.removeEventListener('keyup', closeOnEscape);
      element.inert = true;
      setWindows(windows.filter((other) => other !== element));
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [visible, opener]);

  const label = props['aria-label'];
  useLayoutEffect(() => {
    if (ref.current && !label) ref.current.ariaLabel = firstWordsOf(ref.current);
  });

  const reportDismissed = useEffectEvent(onDismiss);
  useLayoutEffect(() => {
    if (animationType === 'none') return;
    const duration = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : 250;
    const timing: KeyframeAnimationOptions = {
      duration,
      easing: 'ease-out',
      direction: visible ? 'normal' : 'reverse',
      fill: visible ? 'none' : 'forwards',
    };
    const sheet = veil ? (content.current as unknown as HTMLElement) : ref.current;
    const motion = animationType === 'fade' ? { opacity: [0, 1] } : { translate: ['0 100%', '0 0'] };
    const animation = sheet?.animate(motion, timing);
    const dimming = veil && ref.current?.animate({ backgroundColor: ['transparent', veil] }, timing);
    if (!visible) animation?.addEventListener('finish', () => reportDismissed());
    return () => {
      animation?.cancel();
      if (dimming) dimming.cancel();
    };
  }, [visible, animationType, veil]);

  return createPortal(
    // biome-ignore lint/a11y/useAriaPropsSupportedByRole: setWindows gives the role "dialog" to the window in front
    <div
      ref={ref}
      aria-modal
      aria-label={label}
      data-testid={props.testID}
      tabIndex={-1}
      style={{
        position: 'fixed',
        inset: 0,
        zIndex: 9999,
        outline: 'none',
        background: veil ?? (transparent ? 'none' : 'white'),
      }}
    >
      <View ref={content} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </div>,
    document.body,
  );
}

/** In a browser a modally presented screen is a view like any other. */
export const OverModalScreens = ({ children }: { isModal: boolean; children: ReactNode }) => children;

const INPUT_EVENTS = ['keydown', 'beforeinput', 'paste', 'click'];

/**
 * While inert, its content takes no keys and no clicks. The `inert` attribute would also take the focus from a field,
 * and refuse it to the first field of a screen that opens meanwhile.
 */
export function InertView({ isInert, ...view }: InertViewProps) {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (!isInert) return;
    const element = ref.current as unknown as HTMLElement;
    for (const type of INPUT_EVENTS) element.addEventListener(type, swallow, true);
    return () => {
      for (const type of INPUT_EVENTS) element.removeEventListener(type, swallow, true);
    };
  }, [isInert]);
  return <View ref={ref} aria-busy={isInert || undefined} aria-disabled={isInert || undefined} {...view} />;
}

/** The point in the view that handles the touch, because in a wide window the screen is a frame within the page. */
export const touchedPoint = ({ nativeEvent }: GestureResponderEvent) => ({
  x: nativeEvent.locationX,
  y: nativeEvent.locationY,
});

function swallow(event: Event) {
  event.stopPropagation();
  const isBrowserShortcut =
    event instanceof KeyboardEvent && (event.ctrlKey || event.metaKey || event.altKey || /^F\d/.test(event.key));
  if (!isBrowserShortcut) event.preventDefault();
}
