import {
  chevronRightShape,
  DARK,
  Drawing,
  KudoPlus,
  type RootProps,
  Shape,
  storeBagShape,
} from 'kad-ui-library/artwork';
import { Path, Rect } from 'react-native-svg';

export function ChevronArrow(root: RootProps) {
  return (
    <Drawing viewBox="0 0 40 48" {...root}>
      <Shape d={chevronRightShape} fill={DARK} transform="translate(6.3 10.3) scale(1.143)" />
    </Drawing>
  );
}

/** A shop front with a bag. Nothing uses it yet. */
export function MyShop(root: RootProps) {
  return (
    <Drawing viewBox="0 0 28 21" {...root}>
      <Shape d={storeBagShape} fill="#3A4857" />
    </Drawing>
  );
}

/** The card with which the paid membership presents itself. Nothing uses it yet. */
export function KudoSavingsPlusPopup(root: RootProps) {
  return (
    <Drawing viewBox="0 0 382 193" {...root}>
      <Rect width={382} height={193} rx={15} fill="white" />
      <Path d="M0 96 54 0h46L0 178z" fill="#00FF00" />
      <Path d="M382 97 328 193h-46L382 15z" fill={DARK} />
      <KudoPlus bandColor="#00FF00" color={DARK} transform="translate(122 41) scale(1.5)" />
    </Drawing>
  );
}
