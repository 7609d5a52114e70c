import { fireEvent, render, screen } from '@testing-library/react-native';
import { MapView } from '.';
import type { Region } from './types';

jest.mock('react-native-maps', () => {
  const { View } = jest.requireActual('react-native');
  return { __esModule: true, default: View, Marker: View, Polyline: View };
});

const home: Region = { latitude: -33.9, longitude: 18.4, latitudeDelta: 0.01, longitudeDelta: 0.005 };

test.each([
  ['where it was sent, which it rounds and fits to its shape', { latitude: -33.90001, longitudeDelta: 0.007 }, false],
  ['half a street further north', { latitude: -33.8995 }, true],
  ['half a street further east', { longitude: 18.4005 }, true],
])("Apple's map comes to rest %s", (_where, rest, isGesture) => {
  const onRegionChangeComplete = jest.fn();
  render(<MapView settings={{ region: home, onRegionChangeComplete }} markers={[]} mapStyle={[]} />);
  const region = { ...home, ...rest };
  fireEvent(screen.root, 'regionChangeComplete', region, {});
  expect(onRegionChangeComplete).toHaveBeenCalledWith(region, { isGesture });
});

test("Apple's map glides on when the app takes over where it is, and goes where the app sends it next", () => {
  const mapIn = (region: Region) => <MapView settings={{ region }} markers={[]} mapStyle={[]} />;
  render(mapIn(home));
  const moved = { ...home, latitude: -33.8 };
  fireEvent(screen.root, 'regionChangeComplete', moved, {});
  screen.rerender(mapIn(moved));
  expect(screen.root.props.region).toBeUndefined();
  screen.rerender(mapIn(home));
  expect(screen.root.props.region).toEqual(home);
});

test("a pin's tip stands on its coordinate on Apple's map", () => {
  const marker = { coordinate: home, title: 'Shop', anchor: { x: 0.5, y: 0.9 } };
  render(<MapView settings={{}} markers={[marker]} mapStyle={[]} />);
  const pin = screen.UNSAFE_getByProps({ title: 'Shop', coordinate: home, anchor: undefined });
  fireEvent(pin, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 50, height: 50 } } });
  expect(screen.UNSAFE_getByProps({ title: 'Shop', anchor: undefined }).props.centerOffset).toEqual({ x: 0, y: -20 });
});
