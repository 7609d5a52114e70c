import { G } from 'react-native-svg';
import { brindle, curavo, curavoLeaves, hyper } from '../artwork/wordmarks';
import { Drawing, Shape } from './root';

interface WordmarkProps {
  width?: number;
  testId?: string;
}

export function BrindleLogo({ width = 84, testId = 'BrindleLogo' }: WordmarkProps) {
  return (
    <Drawing width={width} height={width / 7} viewBox="0 0 84 12" testID={testId}>
      <Shape d={brindle} fill="#38A8AE" />
    </Drawing>
  );
}

export function BrindleHyperLogo({ width = 90, testId = 'BrindleHyperLogo' }: WordmarkProps) {
  return (
    <Drawing width={width} height={(width * 2) / 15} viewBox="0 0 90 12" testID={testId}>
      <Shape d={brindle} fill="#38A8AE" transform="translate(0 2) scale(.66)" />
      <Shape d={hyper} fill="#51B94A" transform="translate(57.5 2) scale(.55)" />
    </Drawing>
  );
}

/** The pharmacy's leaves follow its name. */
function CuravoLettering({ color }: { color: string }) {
  return (
    <>
      <Shape d={curavo} fill={color} />
      <Shape d={curavoLeaves} fill="#96BF37" />
    </>
  );
}

/** For teal and dark backgrounds. */
export function CuravoLogo({ width = 110 }: WordmarkProps) {
  return (
    <Drawing width={width} height={(width * 8) / 55} viewBox="0 0 110 16">
      <CuravoLettering color="#fff" />
    </Drawing>
  );
}

/** For light backgrounds. */
export function CuravoLogoAlt({ width = 89 }: WordmarkProps) {
  return (
    <Drawing width={width} height={(width * 14) / 89} viewBox="0 0 89 14">
      <G transform="scale(.8)">
        <CuravoLettering color="#00A887" />
      </G>
    </Drawing>
  );
}
