import { StoreProvider } from 'easy-peasy';
import { getNimbiButton, getSmartCart } from 'kad-engine';
import {
  ActiveStateManager,
  AppEffect,
  DebugFloatingButton,
  DeepLinkManager,
  DeviceStatusManager,
  type EngineAggregate,
  ErrorBoundary,
  GamInitializer,
  initialiseEngine,
  initializeStore,
  ModalManager,
  NoInternetConnection,
  Overlays,
  PushNotificationManager,
  RemoteConfigManager,
  RootNavigator,
  useIsConnected,
  WaitForAppKeys,
} from 'kad-engine/root';
import { withSpan } from 'kad-platform/crash-reporting';
import { useAppFonts } from 'kad-platform/fonts';
import { GestureRoot } from 'kad-platform/gesture-root';
import { Children, type ReactNode, useDeferredValue, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { StartFailed } from './StartFailed';
import { WaitForStateRehydration } from './WaitForStateRehydration';

/** Draws the app, or a way to try again when it can't start. */
export function AppRoot({ startEngine }: { startEngine: () => Promise<void> }) {
  return (
    <GestureRoot style={styles.root}>
      {/* For white pages that set no other: Android would show the clock in white. */}
      <StatusBar barStyle="dark-content" />
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <ErrorBoundary fallback={(retry) => <StartFailed onRetry={() => startEngine().then(retry)} />}>
          <StartedApp />
        </ErrorBoundary>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

function StartedApp() {
  const areFontsReady = useAppFonts();
  const [{ engine, store }] = useState(() => {
    const engine = withSpan('initialiseEngine', initialiseEngine);
    return { engine, store: withSpan('initialiseEngine', () => initializeStore(engine)) };
  });
  if (!areFontsReady) return null;
  return (
    <StoreProvider store={store}>
      <WaitForStateRehydration>
        <WaitForAppKeys>
          {engine.appEffects.map(({ id, hook }) => (
            <AppEffect key={id} id={id} useModuleHook={hook} />
          ))}
          <OnlineApp {...engine} />
        </WaitForAppKeys>
        <ErrorBoundary>
          <DebugFloatingButton />
        </ErrorBoundary>
      </WaitForStateRehydration>
    </StoreProvider>
  );
}

/** The navigator and what works beside it. Without a network all of it is unmounted. */
function OnlineApp({ screens, tabs, customPopups }: EngineAggregate) {
  const isConnected = useIsConnected();
  // The first screen waits only for the device's manager, whose ids its calls carry. The others mount afterwards.
  const hasRendered = useDeferredValue(true, false);
  if (!isConnected) return <NoInternetConnection />;
  const NimbiButton = getNimbiButton();
  const SmartCart = getSmartCart();
  return (
    <Overlays>
      <Isolated>
        <DeviceStatusManager />
      </Isolated>
      <RootNavigator screens={screens} tabs={tabs} />
      {hasRendered && (
        <Isolated>
          <ActiveStateManager />
          <PushNotificationManager />
          <DeepLinkManager />
          <RemoteConfigManager />
          <GamInitializer />
          <ModalManager customPopups={customPopups} />
          {NimbiButton && <NimbiButton />}
          {SmartCart && <SmartCart />}
        </Isolated>
      )}
    </Overlays>
  );
}

/** A fault in one child is reported and ends that child only. */
const Isolated = ({ children }: { children: ReactNode }) =>
  Children.map(children, (child) => <ErrorBoundary>{child}</ErrorBoundary>);

const styles = StyleSheet.create({ root: { flex: 1 } });
