/*
 * Gives React Native's mocked components behaviour that native code would supply: layout reports,
 * focus and the stacking of windows. Part of this is methods put on the component prototypes,
 * which instances then share. The rest replaces modules with components that render nodes named
 * 'Window' or 'GestureDetector', whose props tell the code that searches and touches the rendered
 * tree what it needs. Module mocks reach only what is required later, so `mockViews` must run
 * before the app is loaded.
 */
import type { Component, ReactElement, ReactNode } from 'react';
import type { ModalProps, ScrollViewProps, TextInputProps, ViewProps } from 'react-native';
import { PHONE_SIZE } from '../../driver';
import type { Launch } from '../Launch';

const ROW_HEIGHT = 100;

/** The native side of a text input. */
export interface Input extends Component<TextInputProps> {
  /** What was typed last; an input without `value` keeps it by itself. */
  typed?: string;
  /**
   * `moveFocus` puts this and `blur` on the prototype of `TextInput`.
   */
  focus(): void;
  blur(): void;
}

/** Gives the preset's empty views what native ones do by themselves: layout events, focus, and presenting. */
export function mockViews(launch: Launch) {
  mockWindows(launch);
  jest.doMock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
  jest.doMock('react-native-maps', () => {
    const { View } = require('react-native');
    // The methods exist because an app calls them through a ref. As a subclass of `View`, the map
    // also inherits the layout reports.
    class MapView extends View {
      animateToRegion() {}
      fitToCoordinates() {}
    }
    return { __esModule: true, default: MapView, Marker: View, Polyline: View, PROVIDER_GOOGLE: 'google' };
  });

  const { Dimensions, Platform } = require('react-native') as typeof import('react-native');
  const size = { ...PHONE_SIZE, scale: 3, fontScale: 1 };
  Dimensions.set({ window: size, screen: size });
  // Android gives its version as a number, iOS as a string.
  Object.defineProperty(Platform, 'Version', { value: Platform.OS === 'android' ? 36 : '26.0' });
  jest.spyOn(require('react-native').PermissionsAndroid, 'check').mockResolvedValue(true);
  reportLayouts();
  showGestures();
  moveFocus();
}

/** Nothing is laid out here: a view is as large as its style says, else as wide as the phone and one row high. */
function reportLayouts() {
  const { View, Text, ScrollView, StyleSheet } = require('react-native');
  for (const kind of [View, Text, ScrollView]) {
    // `{ flex: 1 }` gives the whole phone, `{ height: 40 }` the phone's width by 40, and no style
    // the phone's width by 100. A size such as '50%' is not a number and falls back in the same
    // way.
    const sizeOf = ({ props }: Component<ViewProps>) => {
      const { width, height, flex } = StyleSheet.flatten(props.style) ?? {};
      const fills = flex > 0 || kind === ScrollView;
      return {
        width: typeof width === 'number' ? width : PHONE_SIZE.width,
        height: typeof height === 'number' ? height : fills ? PHONE_SIZE.height : ROW_HEIGHT,
      };
    };
    // Holds views whose report may still be due; unmounting takes them out.
    const mounted = new WeakSet<object>();
    Object.assign(kind.prototype, {
      componentDidMount(this: Component<ScrollViewProps>) {
        // A view reports once, after mounting. A handler or style that changes the layout later
        // brings no new report.
        if (!this.props.onLayout) return;
        mounted.add(this);
        const event = { nativeEvent: { layout: { x: 0, y: 0, ...sizeOf(this) } }, persist() {} };
        // Native layout events also come after the mount. By then the view may be gone or have a
        // new handler, so both are looked up again.
        setTimeout(() => mounted.has(this) && this.props.onLayout?.(event as never));
      },
      componentWillUnmount(this: object) {
        mounted.delete(this);
      },
      measureInWindow(this: Component<ViewProps>, report: (...box: number[]) => void) {
        const { width, height } = sizeOf(this);
        report(0, 0, width, height);
      },
    });
  }
}

/** A gesture is attached natively and leaves no trace among the views, so its detector gets a view that names it. */
function showGestures() {
  jest.doMock('react-native-gesture-handler', () => {
    const library = jest.requireActual('react-native-gesture-handler');
    const { createElement } = require('react');
    // The library's own detector stays inside, so the gesture is still attached and gets its tag.
    const GestureDetector = (props: { gesture: unknown }) =>
      createElement('GestureDetector', { gesture: props.gesture }, createElement(library.GestureDetector, props));
    // Other exports are inherited from the library, which itself stays unchanged.
    return Object.create(library, { GestureDetector: { value: GestureDetector } });
  });
}

function moveFocus() {
  const { TextInput, Keyboard } = require('react-native');
  const { cloneElement } = require('react') as typeof import('react');
  const { render } = TextInput.prototype;
  // At most one input has the focus.
  let focused: Input | undefined;
  // `value` wins over what was typed, even when it is an empty string.
  const eventOf = (input: Input) => ({ nativeEvent: { text: input.props.value ?? input.typed ?? '' } }) as never;

  Keyboard.dismiss = () => focused?.blur();
  Object.assign(TextInput.prototype, {
    render(this: Input) {
      // Puts the instance among the props of the rendered node, from where `touchOn` calls `focus`
      // and `stateOf` reads `typed`.
      return cloneElement(render.call(this) as ReactElement<{ input: Input }>, { input: this });
    },
    componentDidMount(this: Input) {
      if (this.props.autoFocus) this.focus();
    },
    componentWillUnmount(this: Input) {
      // An input that disappears loses the focus without `onBlur`.
      if (focused === this) focused = undefined;
    },
    isFocused(this: Input) {
      return focused === this;
    },
    focus(this: Input) {
      if (focused === this) return;
      // The old input hears `onBlur` and `onEndEditing` before the new one hears `onFocus`.
      focused?.blur();
      focused = this;
      this.props.onFocus?.(eventOf(this));
    },
    blur(this: Input) {
      if (focused !== this) return;
      // Cleared before the handlers run, so `isFocused` is already false in them and a nested
      // `blur` does nothing.
      focused = undefined;
      this.props.onBlur?.(eventOf(this));
      this.props.onEndEditing?.(eventOf(this));
    },
    clear(this: Input) {
      // An input with `value` goes on showing that value, and no change is reported.
      this.typed = '';
    },
  });
}

/** Modals, and iOS's overlays, become "Window" views that know in which order they were opened. */
function mockWindows({ phone }: Launch) {
  const { createContext, createElement, useContext, useEffect, useEffectEvent, useState } =
    require('react') as typeof import('react');
  const isIos = require('react-native').Platform.OS === 'ios';
  const Depth = createContext(0);
  // `opened` only grows and numbers the windows; `presented` counts the modals now mounted.
  let opened = 0;
  let presented = 0;

  function Window(props: { takesTouches: boolean; onRequestClose?: unknown; testID?: string; children?: ReactNode }) {
    // The initialiser runs once per mount, so a window keeps its number through renders and gets a
    // higher one when reopened. `frontWindow` picks the highest.
    const [order] = useState(() => ++opened);
    return createElement('Window', { ...props, order });
  }

  function Presented({ children, onShow, onDismiss, onRequestClose, testID }: ModalProps) {
    const depth = useContext(Depth);
    // Effect events see the latest props without being dependencies. Otherwise a new `onShow`
    // function would run the effect again and report the modal as shown twice.
    const reportShown = useEffectEvent(() => onShow?.(undefined as never));
    const reportDismissed = useEffectEvent(() => onDismiss?.());
    useEffect(() => {
      // With one modal open, `presented` is 1. A second opened inside it has depth 1 and passes;
      // one opened beside it has depth 0, and 1 > 0 records the error.
      if (isIos && presented > depth) phone.errors.push('iOS refuses a Modal beside one that is presented.');
      presented++;
      reportShown();
      return () => {
        presented--;
        // React Native calls `onDismiss` on iOS only; the timeout lets the unmount finish first.
        if (isIos) setTimeout(reportDismissed);
      };
    }, [depth]);
    const content = createElement(Depth, { value: depth + 1 }, children);
    return createElement(Window, { takesTouches: true, onRequestClose, testID }, content);
  }

  jest.doMock('react-native/Libraries/Modal/Modal', () => ({
    __esModule: true,
    // Hiding unmounts `Presented`, and its cleanup lowers the count. A modal without `visible`
    // counts as shown.
    default: (props: ModalProps) => (props.visible === false ? null : createElement(Presented, props)),
  }));
  jest.doMock('react-native-screens/lib/commonjs/fabric/FullWindowOverlayNativeComponent', () => ({
    __esModule: true,
    // An overlay takes touches unless the prop is false, and it does not count as a presented
    // modal.
    default: (props: { accessibilityContainerViewIsModal?: boolean; children: ReactNode }) =>
      createElement(Window, { takesTouches: props.accessibilityContainerViewIsModal ?? true }, props.children),
  }));
}
