/*
 * Draws two pictures for the support pages in theme colours: a pharmacist with a plus badge at a
 * size the caller may set, and a backdrop with speech bubbles that fills its holder.
 */
import { theme } from 'kad-ui-library';
import { Drawing, PharmacistDisc } from 'kad-ui-library/artwork';
import { Circle, G, Path, Rect } from 'react-native-svg';

const { colors } = theme;

export function PharmacistPicture({ width = 51, height = 48 }: { width?: number; height?: number }) {
  // The factor turns 176 units of the disc artwork into 48, the height of the frame. The plus
  // spans 39 to 47 and 34 to 42, so its centre (43, 38) is that of the badge; move both together.
  return (
    <Drawing width={width} height={height} viewBox="0 0 51 48">
      <G transform={`scale(${48 / 176})`}>
        <PharmacistDisc ground={colors.curavoTeal} />
      </G>
      <Circle cx={43} cy={38} r={7.5} fill="white" stroke={colors.curavoTeal} />
      <Path d="M41.5 34h3v2.5H47v3h-2.5V42h-3v-2.5H39v-3h2.5z" fill={colors.curavoDarkTeal} />
    </Drawing>
  );
}

/** Two speech bubbles on a calm ground; it covers its holder. */
export function GetInTouchPicture() {
  // "slice" enlarges the picture until no part of the holder is bare, and "xMaxYMin" holds the
  // upper right corner, where the bubbles are. A holder of 360 by 165 keeps scale 1 and loses the
  // lower half, yet the bubbles end at y 106 and stay whole.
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
