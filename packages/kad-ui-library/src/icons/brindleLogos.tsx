import { brindleWord, hyperWord } from '../artwork/lettering/brindle';
import { Drawing, Shape } from './root';

interface LogoProps {
  width?: number;
  testId?: string;
}

export function BrindleLogo({ width = 84, testId = 'BrindleLogo' }: LogoProps) {
  return (
    <Drawing width={width} height={width / 7} viewBox="0 0 84 12" testID={testId}>
      <Shape d={brindleWord} fill="#38A8AE" />
    </Drawing>
  );
}

export function BrindleHyperLogo({ width = 90, testId = 'BrindleHyperLogo' }: LogoProps) {
  return (
    <Drawing width={width} height={(width * 2) / 15} viewBox="0 0 90 12" testID={testId}>
      <Shape d={brindleWord} fill="#38A8AE" transform="translate(0 2) scale(.66)" />
      <Shape d={hyperWord} fill="#51B94A" transform="translate(57.5 2) scale(.55)" />
    </Drawing>
  );
}
