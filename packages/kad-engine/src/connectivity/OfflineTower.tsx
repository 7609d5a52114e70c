import { theme } from 'kad-ui-library';
import { Drawing, Line, Shape } from 'kad-ui-library/artwork';

const { colors } = theme;

/** A mast that reaches nobody. */
export function OfflineTower() {
  return (
    <Drawing viewBox="0 0 240 240" width={240} height={240}>
      <Shape d="M120 12a104 104 0 1 1 0 208 104 104 0 1 1 0-208Z" fill={colors.brindleLighter} />
      <Shape
        d="M46 172c0-9 7-16 16-16 3-11 13-19 25-19 10 0 19 6 23 14 12-1 21 8 21 18 0 2 0 3-1 5H46v-2Z"
        fill={colors.white}
      />
      <Shape d="M150 66c0-6 5-11 11-11 2-8 9-13 17-13s15 5 17 13c7 0 13 5 13 11v2h-58v-2Z" fill={colors.white} />
      <Shape d="M30 210h180a4 4 0 0 1 0 8H30a4 4 0 0 1 0-8Z" fill={colors.skyDark} />
      <Line
        d="M120 92 84 210M120 92l36 118M106 138h28M97 168h46M106 138l46 60M134 138l-46 60"
        stroke={colors.fauxCharcoal}
        strokeWidth={6}
      />
      <Shape d="M120 74a11 11 0 1 1 0 22 11 11 0 1 1 0-22Z" fill={colors.brindleTeal} />
      <Line
        d="M94 64a37 37 0 0 0 0 42M78 50a60 60 0 0 0 0 70M146 64a37 37 0 0 1 0 42M162 50a60 60 0 0 1 0 70"
        stroke={colors.skyDark}
        strokeWidth={6}
      />
      <Shape d="M172 124a28 28 0 1 1 0 56 28 28 0 1 1 0-56Z" fill={colors.errorBase} />
      <Line d="m162 142 20 20m0-20-20 20" stroke={colors.white} strokeWidth={6} />
    </Drawing>
  );
}
