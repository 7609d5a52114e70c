import { theme } from 'kad-ui-library';
import { Drawing, Line, type RootProps } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';

const { brindleLight, brindleTeal, brindleDark, brindleDarker, charcoalbase, white, alertMedium } = theme.colors;
const SKIN = '#A56953';

type Size = Pick<RootProps, 'width' | 'height'>;

export function BikerThumbsUp(size: Size) {
  return (
    <Biker {...size}>
      <Line d="M181 130c3-8 5-13 5-24" stroke={SKIN} strokeWidth={13} />
      <Rect x={172} y={121} width={36} height={34} rx={11} fill={SKIN} />
      <Line d="M195 132h11m-11 10h11" stroke="#8C5543" />
      <Line d="M186 88v-9m15 16l7-7m-37 7l-7-7" stroke={alertMedium} strokeWidth={5} />
    </Biker>
  );
}

export function BikerWaving(size: Size) {
  return (
    <Biker {...size}>
      <Line d="M182 126l-3-21M191 124l1-24M199 126l5-21M204 133l10-15M179 140l-12-12" stroke={SKIN} strokeWidth={9} />
      <Rect x={175} y={120} width={33} height={35} rx={15} fill={SKIN} />
      <Line d="M206 90a24 24 0 0 1 15 14M167 96a22 22 0 0 1 12-8" stroke={alertMedium} strokeWidth={5} />
    </Biker>
  );
}

/** A driver in helmet and jacket, the bag on his back. The children are his raised hand. */
function Biker({ children, ...size }: Size & { children: ReactNode }) {
  return (
    <Drawing viewBox="0 0 240 240" {...size}>
      <Circle cx={120} cy={120} r={112} fill={brindleLight} />
      <Rect x={44} y={112} width={92} height={78} rx={12} fill={brindleDarker} />
      <Path d="M54 210.5V196a48 48 0 0 1 48-48h20a48 48 0 0 1 48 48v24.2a112 112 0 0 1-116-9.7z" fill={brindleTeal} />
      <Line d="M84 154v70" stroke={brindleDarker} strokeWidth={9} />
      <Line d="M112 162v67" stroke={brindleDark} strokeWidth={3} />
      <Path d="M99 130h26v20a13 11 0 0 1-26 0z" fill="#8C5543" />
      <Path d="M68 92a44 46 0 0 1 88 0v18a16 16 0 0 1-16 16H84a16 16 0 0 1-16-16z" fill={brindleDark} />
      <Path d="M104 46.8a44 46 0 0 1 16 0V76h-16z" fill={white} />
      <Path d="M82 84h60v26a30 29 0 0 1-60 0z" fill={SKIN} />
      <Rect x={74} y={72} width={76} height={16} rx={8} fill={charcoalbase} />
      <Circle cx={100} cy={102} r={3.5} fill={charcoalbase} />
      <Circle cx={124} cy={102} r={3.5} fill={charcoalbase} />
      <Path d="M100 116h24a12 11 0 0 1-24 0z" fill={white} />
      <Line d="M150 172l26 14 12-30" stroke={brindleTeal} strokeWidth={26} />
      {children}
    </Drawing>
  );
}
