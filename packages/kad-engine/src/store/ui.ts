import { type Action, action } from 'easy-peasy';
import type { ReactNode } from 'react';
import type { ButtonVariant, ToastyType } from '../constants';

export interface Loader {
  isVisible: boolean;
  isTransparent: boolean;
  /** Nothing is lost when the customer goes back meanwhile. */
  allowsBack?: boolean;
  bannerTheme?: { theme: string; animation?: string };
  title?: string;
  message?: string;
}

export interface LoaderRequest {
  isVisible: boolean;
  isHandshake?: boolean;
  isTransparent?: boolean;
  allowsBack?: boolean;
  bannerTheme?: Loader['bannerTheme'];
  title?: string;
  message?: string;
}

export interface ToastyConfig {
  id?: string;
  /** A text is announced to screen readers; an element has to announce itself. */
  message?: ReactNode;
  type?: ToastyType;
  customIcon?: ReactNode;
  primaryAction?: () => void;
  primaryActionTitle?: string;
  primaryActionButtonVariant?: ButtonVariant;
  hasDismissButton?: boolean;
  isPersisted?: boolean;
  /** Milliseconds; 2000 unless given. */
  toastyTimer?: number;
  isVisible?: boolean;
}

export interface StoredToasty extends ToastyConfig {
  id: string;
  isVisible: true;
}

export interface ModalConfig {
  /** For `withdrawModal`. */
  id?: string;
  isVisible?: boolean;
  title?: ReactNode;
  message?: ReactNode;
  bodyContent?: ReactNode;
  header?: ReactNode;
  headerContent?: ReactNode;
  /** Replaces everything else in the dialog. */
  customModal?: ReactNode;
  primaryActionText?: string;
  primaryAction?: () => void;
  primaryButtonColor?: string;
  primaryButtonTextColor?: string;
  secondaryActionText?: string;
  secondaryAction?: () => void;
  secondaryButtonColor?: string;
  secondaryButtonTextColor?: string;
  isNotification?: boolean;
  onCloseAction?: () => void;
  onBodyPressAction?: () => void;
  /** True unless given: a tap outside hides the modal. */
  dismissable?: boolean;
  /** Of something that is done, such as a payment: when the network takes the screens, it opens again with the app. */
  isResult?: boolean;
  isPopUpVisible?: boolean;
}

interface ToastyNotificationModel {
  configs: StoredToasty[];
  maxToasties: number;
  showToasty: Action<ToastyNotificationModel, ToastyConfig>;
  showToasties: Action<ToastyNotificationModel, ToastyConfig[]>;
  hideToasty: Action<ToastyNotificationModel>;
  hideToastyById: Action<ToastyNotificationModel, string>;
  setMaxToasties: Action<ToastyNotificationModel, number>;
}

interface ModalModel {
  config: ModalConfig;
  /** Dialogs whose turn comes when the open one has closed. */
  waiting: ModalConfig[];
  /** Takes the place of an open dialog. */
  showModal: Action<ModalModel, ModalConfig>;
  /** Waits until no other dialog is open. */
  queueModal: Action<ModalModel, ModalConfig>;
  hideModal: Action<ModalModel>;
  /** Closes the dialog with this id, or forgets it while it waits. */
  withdrawModal: Action<ModalModel, string>;
  /** Also drops the dialogs that wait. */
  hideAllModals: Action<ModalModel>;
  showPopUp: Action<ModalModel>;
}

interface BlockingModalModel {
  activeCount: number;
  registerBlockingModal: Action<BlockingModalModel>;
  unregisterBlockingModal: Action<BlockingModalModel>;
}

export interface UiModel {
  loader: Loader;
  toastyNotification: ToastyNotificationModel;
  modal: ModalModel;
  blockingModal: BlockingModalModel;
  tabBarHeight: number;
  toggleLoader: Action<UiModel, boolean | LoaderRequest>;
  setTabBarHeight: Action<UiModel, number>;
}

const emptyModal: ModalConfig = {
  isVisible: false,
  title: '',
  message: '',
  primaryActionText: '',
  secondaryActionText: '',
  primaryButtonColor: '',
  secondaryButtonColor: '',
  primaryAction: () => {},
  secondaryAction: () => {},
  onCloseAction: () => {},
  bodyContent: undefined,
  isNotification: false,
};

const opened = (config: ModalConfig) => ({ ...config, isVisible: true, dismissable: config.dismissable ?? true });

function withNextModal<State extends Pick<ModalModel, 'config' | 'waiting'>>(state: State): State {
  const [next, ...waiting] = state.waiting;
  return { ...state, config: next ? opened(next) : emptyModal, waiting };
}

let toastyCount = 0;

function stored(toasty: ToastyConfig): StoredToasty {
  return { ...toasty, id: toasty.id ?? `toasty-${++toastyCount}`, isVisible: true };
}

// Toasts and dialogs hold views and functions: they are replaced whole, never drafted.
const plain = { immer: false };

export const ui: UiModel = {
  loader: { isVisible: false, isTransparent: false },
  tabBarHeight: 0,

  toggleLoader: action((state, request) => {
    if (typeof request === 'boolean') {
      state.loader = { isVisible: request, isTransparent: true };
      return;
    }
    const { isVisible, isHandshake, allowsBack, bannerTheme, title, message } = request;
    const copy = isVisible && { title, message };
    state.loader = { isVisible, isTransparent: !isHandshake, allowsBack, bannerTheme, ...copy };
  }),

  setTabBarHeight: action((state, height) => {
    if (height > 0) state.tabBarHeight = height;
  }),

  toastyNotification: {
    configs: [],
    maxToasties: 2,
    showToasty: action((state, toasty) => ({ ...state, configs: [stored(toasty)] }), plain),
    showToasties: action((state, toasties) => {
      let configs = state.configs;
      for (const toasty of toasties.map(stored)) {
        if (configs.length >= state.maxToasties) break;
        const isQueued = configs.some(({ id }) => id === toasty.id);
        configs = isQueued ? configs.map((other) => (other.id === toasty.id ? toasty : other)) : [toasty, ...configs];
      }
      return { ...state, configs };
    }, plain),
    hideToasty: action(
      (state) => (state.configs.length ? { ...state, configs: state.configs.slice(1) } : state),
      plain,
    ),
    hideToastyById: action(
      (state, id) => ({ ...state, configs: state.configs.filter((toasty) => toasty.id !== id) }),
      plain,
    ),
    setMaxToasties: action((state, maxToasties) => {
      state.maxToasties = maxToasties;
    }),
  },

  modal: {
    config: emptyModal,
    waiting: [],
    showModal: action((state, config) => ({ ...state, config: opened(config) }), plain),
    queueModal: action(
      (state, config) =>
        state.config.isVisible
          ? { ...state, waiting: [...state.waiting, config] }
          : { ...state, config: opened(config) },
      plain,
    ),
    hideModal: action(withNextModal, plain),
    withdrawModal: action(
      (state, id) =>
        state.config.id === id
          ? withNextModal(state)
          : { ...state, waiting: state.waiting.filter((config) => config.id !== id) },
      plain,
    ),
    hideAllModals: action((state) => ({ ...state, config: emptyModal, waiting: [] }), plain),
    showPopUp: action((state) => ({ ...state, config: { ...state.config, isPopUpVisible: true } }), plain),
  },

  blockingModal: {
    activeCount: 0,
    registerBlockingModal: action((state) => {
      state.activeCount += 1;
    }),
    unregisterBlockingModal: action((state) => {
      if (state.activeCount > 0) state.activeCount -= 1;
    }),
  },
};
