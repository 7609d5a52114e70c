import type { Action } from 'easy-peasy';
import type { ComponentType, ReactNode } from 'react';
import type { ButtonVariant, ToastyType } from '../constants';

export interface Loader {
  isVisible: boolean;
  isTransparent: boolean;
  bannerTheme?: { theme: string; animation?: string };
  title?: string;
  message?: string;
}

export interface LoaderRequest {
  isVisible: boolean;
  isHandshake?: boolean;
  isTransparent?: boolean;
  bannerTheme?: Loader['bannerTheme'];
  title?: string;
  message?: string;
}

export interface ToastyConfig {
  id?: string;
  message?: string;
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
  isVisible?: boolean;
  title?: string | ReactNode;
  message?: string | ReactNode;
  bodyContent?: ReactNode;
  header?: string | ReactNode;
  headerContent?: ReactNode;
  customModal?: ReactNode | ComponentType;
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
  showModal: Action<ModalModel, ModalConfig>;
  hideModal: Action<ModalModel>;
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
