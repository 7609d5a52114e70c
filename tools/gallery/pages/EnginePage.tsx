/*
 * Shows a map with two markers and a route, and a scanner that is told whether a code is known.
 * Both stand inside a navigation container and a store that holds just the ui model. Constants
 * feed the map, while the scanner depends on the state in Scanner.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStore, StoreProvider } from 'easy-peasy';
import { BarcodeScanner, Map as EngineMap } from 'kad-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { ui } from '../../../packages/kad-engine/src/store/ui';
import { Group } from '../Group';

const store = createStore({ ui });

const customer = { latitude: -33.9249, longitude: 18.4241 };
const shop = { latitude: -33.9318, longitude: 18.4172 };
/**
 * Takes its latitude from the shop and its longitude from the customer, so the line from shop to
 * corner to customer makes one right-angled turn.
 */
const corner = { latitude: -33.9318, longitude: 18.4241 };
/**
 * The centre lies about midway between shop and customer. They are 0.0069 degrees apart both ways,
 * so a span of 0.014 leaves room around them.
 */
const region = { latitude: -33.9283, longitude: 18.4206, latitudeDelta: 0.014, longitudeDelta: 0.014 };

/** The engine's views that need a map or a camera. */
export function EnginePage() {
  return (
    <StoreProvider store={store}>
      <NavigationContainer>
        <Group title="Map with a shop, a customer and the way between them">
          <View style={{ height: 320 }}>
            <EngineMap
              mapViewSettings={{ initialRegion: region }}
              mapMarkers={[{ coordinate: shop, title: 'Shop' }, { coordinate: customer }]}
              mapPolyline={{ coordinates: [shop, corner, customer], strokeColor: '#38A8AE', strokeWidth: 5 }}
            />
          </View>
        </Group>
        <Group title="Barcode scanner; it knows the code 12345 only">
          <Scanner />
        </Group>
      </NavigationContainer>
    </StoreProvider>
  );
}

function Scanner() {
  const [isKnown, setIsKnown] = useState(true);
  // A code counts as known at first and gets its answer half a second later: "999" gives true,
  // then false. Without the reset, a second unknown code would leave the state at false and
  // nothing would change for the scanner.
  const find = (code: string) => {
    setIsKnown(true);
    setTimeout(() => setIsKnown(code === '12345'), 500);
  };
  return (
    <View style={{ height: 844 }}>
      <BarcodeScanner onBarcodeScanned={find} onClose={() => {}} isProductAvailable={isKnown} />
    </View>
  );
}
