import type { GestureType } from 'react-native-gesture-handler';
import { PHONE_SIZE, type Travel } from '../driver';
import type { Input } from './native/views';
import { type ShownView, stateOf, styleOf } from './screen';

interface Touch {
  down(): void;
  up(): void;
  /** When the finger has stayed down. Pressables notice that by themselves. */
  hold?(): void;
}

function touchEvent() {
  const at = { pageX: 0, pageY: 0, locationX: 0, locationY: 0, identifier: 0, timestamp: Date.now() };
  const target = { measure() {} };
  return {
    nativeEvent: { ...at, touches: [at], changedTouches: [at] },
    touchHistory: { touchBank: [], numberActiveTouches: 1, indexOfSingleActiveTouch: 0, mostRecentTimeStamp: 0 },
    dispatchConfig: {},
    target,
    currentTarget: target,
    persist() {},
    preventDefault() {},
    stopPropagation() {},
    isDefaultPrevented: () => false,
  };
}

/** Who would take a touch on this view: the innermost view around it that wants one. Nobody, while it is disabled. */
export function touchOn(view: ShownView): Touch | undefined {
  if (stateOf(view).disabled) return undefined;
  const event = touchEvent();
  const closed = view.path.findLastIndex(
    (each) => (each.props.pointerEvents ?? styleOf(each).pointerEvents) === 'none',
  );
  for (const { type, props } of view.path.slice(closed + 1)) {
    if (type === 'TextInput') return { down: () => props.onPressIn?.(event), up: () => props.input.focus() };
    if (/Switch$/.test(type)) return { down() {}, up: () => props.onChange({ nativeEvent: { value: !props.value } }) };
    if (props.onStartShouldSetResponder?.(event)) {
      return { down: () => props.onResponderGrant?.(event), up: () => props.onResponderRelease?.(event) };
    }
    if (props.onPress) return { down() {}, up: () => props.onPress(event), hold: props.onLongPress };
  }
  return undefined;
}

/** The innermost pan gesture that would take a drag on this view. */
export const panAround = ({ path }: ShownView) =>
  path
    .flatMap(({ type, props }): GestureType[] => (type === 'GestureDetector' ? props.gesture.toGestureArray() : []))
    // A gesture gets its tag a moment after the render that made it.
    .filter(({ handlerTag }) => handlerTag > 0)
    .find(({ handlerName, config }) => handlerName === 'PanGestureHandler' && config.enabled !== false);

/** Sends what the native recogniser would. */
export function pan({ handlerTag }: GestureType, { dx, dy }: Travel) {
  const { UNDETERMINED, BEGAN, ACTIVE, END } = require('react-native-gesture-handler').State;
  const send = (name: string, states: object, translationX = 0, translationY = 0) => {
    const event = { handlerTag, ...states, translationX, translationY, velocityX: 0, velocityY: 0 };
    require('react-native').DeviceEventEmitter.emit(name, event);
  };
  send('onGestureHandlerStateChange', { oldState: UNDETERMINED, state: BEGAN });
  send('onGestureHandlerStateChange', { oldState: BEGAN, state: ACTIVE });
  send('onGestureHandlerEvent', { state: ACTIVE }, dx, dy);
  send('onGestureHandlerStateChange', { oldState: ACTIVE, state: END }, dx, dy);
}

export function changeText(input: Input, typed: string) {
  const text = typed.slice(0, input.props.maxLength);
  input.typed = text;
  input.props.onChange?.({ nativeEvent: { text } } as never);
  input.props.onChangeText?.(text);
}

/** Nothing is measured here, so the content is said to end where the screen does. */
export function scrollTo({ props }: ShownView, offset: number) {
  const { width, height } = PHONE_SIZE;
  const nativeEvent = {
    contentOffset: props.horizontal ? { x: offset, y: 0 } : { x: 0, y: offset },
    contentSize: props.horizontal ? { width: offset + width, height } : { width, height: offset + height },
    layoutMeasurement: PHONE_SIZE,
  };
  for (const handler of [props.onScroll, props.onMomentumScrollEnd]) handler?.({ nativeEvent, timeStamp: Date.now() });
}
