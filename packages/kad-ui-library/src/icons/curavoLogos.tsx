import { G } from 'react-native-svg';
import { curavoLeaves, curavoWord } from '../artwork/lettering/curavo';
import { Drawing, Shape } from './drawing';

interface LogoProps {
  width?: number;
}

/** The pharmacy's leaves follow its name. */
function CuravoLettering({ color }: { color: string }) {
  return (
    <>
      <Shape d={curavoWord} fill={color} />
      <Shape d={curavoLeaves} fill="#96BF37" />
    </>
  );
}

/** For teal and dark backgrounds. */
export function CuravoLogo({ width = 110 }: LogoProps) {
  return (
    <Drawing width={width} height={(width * 8) / 55} viewBox="0 0 110 16">
      <CuravoLettering color="#fff" />
    </Drawing>
  );
}

/** For light backgrounds. */
export function CuravoLogoAlt({ width = 89 }: LogoProps) {
  return (
    <Drawing width={width} height={(width * 14) / 89} viewBox="0 0 89 14">
      <G transform="scale(.8)">
        <CuravoLettering color="#00A887" />
      </G>
    </Drawing>
  );
}
