import { theme } from 'kad-ui-library';
import { Drawing } from 'kad-ui-library/artwork';
import { Circle, Path, Rect } from 'react-native-svg';

const { colors } = theme;
const SKIN = '#A9683F';

export function PharmacistPicture({ width = 51, height = 48 }: { width?: number; height?: number }) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 51 48">
      <Circle cx={24} cy={24} r={24} fill={colors.curavoTeal} />
      <Path d="M9 42.7C10 35 15 32 24 32s14 3 15 10.7a24 24 0 0 1-30 0z" fill="white" />
      <Path d="M19 32.4h10L24 43z" fill={colors.curavoDarkTeal} />
      <Path d="M21 27h6v6l-3 3-3-3z" fill={SKIN} />
      <Circle cx={24} cy={8.5} r={4} fill={colors.charcoalbase} />
      <Circle cx={24} cy={19} r={9} fill={colors.charcoalbase} />
      <Path d="M17 21c4-1 7-3 9-6 1 3 3 5 5 6v1a7 7.5 0 0 1-14 0z" fill={SKIN} />
      <Circle cx={43} cy={38} r={7.5} fill="white" stroke={colors.curavoTeal} />
      <Path d="M41.5 34h3v2.5H47v3h-2.5V42h-3v-2.5H39v-3h2.5z" fill={colors.curavoDarkTeal} />
    </Drawing>
  );
}

/** Two speech bubbles on a calm ground; it covers its holder. */
export function GetInTouchPicture() {
  return (
    <Drawing width="100%" height="100%" viewBox="0 0 360 330" preserveAspectRatio="xMaxYMin slice">
      <Rect width={360} height={330} fill={colors.brindleLighter} />
      <Circle cx={350} cy={30} r={110} fill={colors.brindleLight} />
      <Circle cx={0} cy={350} r={130} fill={colors.brindleLight} />
      <Path
        d="M290 22h40a12 12 0 0 1 12 12v16a12 12 0 0 1-12 12h-30l-12 10V62a12 12 0 0 1-10-12V34a12 12 0 0 1 12-12z"
        fill={colors.brindleTeal}
      />
      <Path
        d="M314 68h26a10 10 0 0 1 10 10v10a10 10 0 0 1-7 9.5V106l-10-8h-19a10 10 0 0 1-10-10V78a10 10 0 0 1 10-10z"
        fill="white"
      />
      {[297, 310, 323].map((x) => (
        <Circle key={x} cx={x} cy={42} r={3.5} fill="white" />
      ))}
    </Drawing>
  );
}
