import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';

export interface LayerRequest {
  id: string;
  kind: 'sheet' | 'dialog';
  /** A dialog, or a sheet that a dialog's content opens. */
  belongsToDialog: boolean;
}

export interface Layer extends LayerRequest {
  status: 'waiting' | 'open' | 'closing';
  /** A sheet that opened while nothing else was presented. */
  isOnlyModal: boolean;
}

interface Point {
  x: number;
  y: number;
}

interface LayerState {
  /** Those that show stand in the order in which they opened, which is their order from back to front. */
  layers: Layer[];
  /** The navigator presents a screen modally, or one still slides away. */
  hasModalScreen: boolean;
  /** The tap that has just closed a layer. */
  closingTap?: Point;
}

/** A second tap that follows sooner belongs to the first: it was meant for the layer, not for what lies beneath. */
const DOUBLE_TAP_MS = 300;

/** Android reports no end of a closing, nor does a window that is unmounted: it has gone after this time. */
const LONGEST_CLOSING_MS = Platform.OS === 'ios' ? 600 : 300;

let state: LayerState = { layers: [], hasModalScreen: false };
const listeners = new Set<() => void>();
const closingTimers = new Map<string, ReturnType<typeof setTimeout>>();
let modalScreenTimer: ReturnType<typeof setTimeout> | undefined;
let lastTap: Point | undefined;
let closingTapTimer: ReturnType<typeof setTimeout> | undefined;

export function subscribeToLayers(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useLayers = <Value>(select: (state: LayerState) => Value) =>
  useSyncExternalStore(subscribeToLayers, () => select(state));

/** Whether a sheet or a dialog shows, is about to, or still slides away. */
export const hasModalLayer = () => state.layers.length > 0;

function update(change: Partial<LayerState>) {
  state = { ...state, ...change };
  for (const layer of state.layers) {
    if (layer.status !== 'waiting' || mustWait(layer)) continue;
    const others = state.layers.filter((other) => other !== layer);
    const isAlone = !state.hasModalScreen && others.every(({ status }) => status === 'waiting');
    const isOnlyModal = layer.kind === 'sheet' && isAlone;
    state = { ...state, layers: [...others, { ...layer, status: 'open', isOnlyModal }] };
  }
  for (const listener of listeners) listener();
}

/** A phone loses a window that opens while another slides away; and no sheet may cover a dialog but its own. */
const mustWait = ({ belongsToDialog }: Layer) =>
  state.layers.some(
    ({ status, kind }) => status === 'closing' || (status === 'open' && kind === 'dialog' && !belongsToDialog),
  );

export function openLayer(request: LayerRequest) {
  update({ layers: [...state.layers, { ...request, status: 'waiting', isOnlyModal: false }] });
}

export function noteTapInLayer(point: Point) {
  lastTap = point;
}

function rememberClosingTap() {
  if (!lastTap) return;
  clearTimeout(closingTapTimer);
  closingTapTimer = setTimeout(() => update({ closingTap: undefined }), DOUBLE_TAP_MS);
  state = { ...state, closingTap: lastTap };
  lastTap = undefined;
}

/** An open sheet slides away; a dialog, and a sheet that still waits, go at once. */
export function closeLayer(id: string) {
  rememberClosingTap();
  const layer = state.layers.find((other) => other.id === id && other.status !== 'closing');
  if (layer?.kind !== 'sheet' || layer.status !== 'open') {
    return update({ layers: state.layers.filter((other) => other !== layer) });
  }
  const timer = setTimeout(() => finishClosing(id), LONGEST_CLOSING_MS);
  closingTimers.set(id, timer);
  update({ layers: state.layers.map((other) => (other === layer ? { ...layer, status: 'closing' } : other)) });
}

export function finishClosing(id: string) {
  clearTimeout(closingTimers.get(id));
  closingTimers.delete(id);
  update({ layers: state.layers.filter((layer) => layer.id !== id || layer.status !== 'closing') });
}

let mountedLayers = 0;

/** When the last layer unmounts, the whole app has gone: nothing slides away any more. */
export function trackMountedLayer() {
  mountedLayers += 1;
  return () => {
    mountedLayers -= 1;
    if (mountedLayers === 0) for (const id of closingTimers.keys()) finishClosing(id);
  };
}

/** For the navigator: until the returned function is called, it presents a screen modally. */
export function reportModalScreen() {
  clearTimeout(modalScreenTimer);
  update({ hasModalScreen: true });
  return () => {
    modalScreenTimer = setTimeout(() => update({ hasModalScreen: false }), LONGEST_CLOSING_MS);
  };
}
