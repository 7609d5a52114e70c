/** What the app itself takes of the engine. */

export { GamInitializer } from './ads/GamInitializer';
export { DeviceStatusManager } from './connectivity/DeviceStatusManager';
export { NoInternetConnection } from './connectivity/NoInternetConnection';
export { useIsConnected } from './connectivity/useIsConnected';
export { AppEffect } from './core/AppEffect';
export { engineCore } from './core/EngineCore';
export { ErrorBoundary } from './core/ErrorBoundary';
export { type EngineAggregate, initialiseEngine } from './core/initialiseEngine';
export type { EngineConfig, ModuleGenerators } from './core/ModuleManager';
export { DebugFloatingButton } from './debug/DebugFloatingButton';
export { initialiseSentry } from './diagnostics/crashReporting';
export { ModalManager } from './dialogs/ModalManager';
export { ActiveStateManager } from './lifecycle/ActiveStateManager';
export { RemoteConfigManager } from './lifecycle/RemoteConfigManager';
export { WaitForAppKeys } from './lifecycle/WaitForAppKeys';
export { enableSpotlightSearch } from './links/enableSpotlightSearch';
export { DeepLinkManager } from './navigation/DeepLinkManager';
export { RootNavigator } from './navigation/RootNavigator';
export { Overlays } from './overlays/Overlays';
export { PushNotificationManager } from './push/PushNotificationManager';
export { initializeStore } from './store/initializeStore';
