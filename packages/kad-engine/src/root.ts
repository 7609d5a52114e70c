/** What the app itself takes of the engine. */

export { GamInitializer } from './ads/GamInitializer';
export { useIsConnected } from './connectivity/useIsConnected';
export { AppEffect } from './core/AppEffect';
export { initialiseSentry } from './core/crashReporting';
export { engineCore } from './core/EngineCore';
export { ErrorBoundary } from './core/ErrorBoundary';
export { type EngineAggregate, initialiseEngine } from './core/initialiseEngine';
export type { EngineConfig, ModuleGenerators } from './core/ModuleManager';
export { DebugFloatingButton } from './debug/DebugFloatingButton';
export { enableSpotlightSearch } from './links/enableSpotlightSearch';
export { ActiveStateManager } from './managers/ActiveStateManager';
export { DeviceStatusManager } from './managers/DeviceStatusManager';
export { Loader } from './managers/Loader';
export { Modal } from './managers/Modal';
export { ModalManager } from './managers/ModalManager';
export { NoInternetConnection } from './managers/NoInternetConnection';
export { PushNotificationManager } from './managers/PushNotificationManager';
export { RemoteConfigManager } from './managers/RemoteConfigManager';
export { ToastyNotificationManager } from './managers/ToastyNotificationManager';
export { WaitForAppKeys } from './managers/WaitForAppKeys';
export { DeepLinkManager } from './navigation/DeepLinkManager';
export { RootNavigator } from './navigation/RootNavigator';
export { initializeStore } from './store/initializeStore';
