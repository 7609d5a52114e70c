let isOpen = false;
const failureListeners = new Set<() => void>();

/** Whether a socket is open, as last reported by any client. Screens that wait for events poll while it is false. */
export const webSocketStatus = {
  get isConnected() {
    return isOpen;
  },
  setConnected(flag: boolean) {
    isOpen = flag;
  },
  /** Gives the function that stops listening. */
  whenReconnectionFails(listener: () => void) {
    failureListeners.add(listener);
    return () => void failureListeners.delete(listener);
  },
  reportFailedReconnection() {
    for (const listener of failureListeners) listener();
  },
};

const state = { initialized: false, initialFetchInProgress: false };

/** Start-up flags that the packages may share. Nothing uses it yet. */
export const appLifecycle = {
  _state: state,
  get isInitialized() {
    return state.initialized;
  },
  get isInitialFetchInProgress() {
    return state.initialFetchInProgress;
  },
  markInitialized() {
    state.initialized = true;
    state.initialFetchInProgress = false;
  },
  markInitialFetchStarted() {
    state.initialFetchInProgress = true;
  },
};
