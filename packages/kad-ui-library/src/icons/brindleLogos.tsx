import { brindleWord, hyperWord } from '../artwork/lettering/brindle';
import { Drawing, Shape } from './drawing';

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
      <Shape d={brindleWord} fill="#38A8AE" transform="translate(0 2.4) scale(.6)" />
      <Shape d={hyperWord} fill="#51B94A" transform="translate(52.8 2.4) scale(.6)" />
    </Drawing>
  );
}
