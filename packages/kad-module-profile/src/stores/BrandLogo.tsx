/*
 * Turns a brand code into a logo that screen readers announce by name.
 */
import { View } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';
import { StoreBrand } from './constants';

/**
 * Keyed by plain string, so a code outside StoreBrand can be looked up too. The icon goes to
 * SvgIcon and the label is read aloud: BRINDLE_VINTRY gives "Vintry" for both.
 */
const logos = new Map<string, { icon: string; label: string }>([
  [StoreBrand.BRINDLE, { icon: 'Brindle', label: 'Brindle' }],
  [StoreBrand.BRINDLE_HYPER, { icon: 'BrindleHyper', label: 'Brindle Hyper' }],
  [StoreBrand.BRINDLE_FOODS, { icon: 'BrindleFoods', label: 'Brindle Foods' }],
  [StoreBrand.BRINDLE_OUTDOOR, { icon: 'BrindleOutdoor', label: 'Brindle Outdoor' }],
  [StoreBrand.BRINDLE_VINTRY, { icon: 'Vintry', label: 'Vintry' }],
  [StoreBrand.BRINDLE_TINYTOT, { icon: 'Tinytot', label: 'Tinytot' }],
  [StoreBrand.CURAVO, { icon: 'Curavo', label: 'Curavo' }],
  [StoreBrand.HEARTHWAY, { icon: 'Hearthway', label: 'Hearthway' }],
]);

export function BrandLogo({ brand }: { brand: string }) {
  const logo = logos.get(brand);
  // An unknown brand draws nothing at all, so a new one needs an entry above.
  if (!logo) return null;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={logo.label}>
      <SvgIcon icon={logo.icon} />
    </View>
  );
}
