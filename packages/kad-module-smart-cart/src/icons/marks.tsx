/*
 * Draws the assistant's mark in two forms, both built on Ribbon, which takes its paint as props.
 * Gradients are declared in Defs and used through url(#…), so both places must call id with the
 * same word. The caller's props come after the default size and viewBox and therefore win.
 */
import { Defs, Drawing, LocalIds, type RootProps, Shape, sparkleLine, speechSwirlLine } from 'kad-ui-library/artwork';
import { Circle, G, LinearGradient, Path, Stop } from 'react-native-svg';

/** The assistant's round badge. */
export function NimbiIcon(props: RootProps) {
  // Radius 166 plus half the 14-unit stroke is 173, so the ring just reaches the edge of the 346
  // box. Scaled by 8.4, the ribbon's 24 units become 201.6 and span 70 to 271.6 across.
  return (
    <Drawing width={24} height={24} viewBox="0 0 346 346" {...props}>
      <LocalIds>
        {(id) => (
          <>
            <Defs>
              {gradient(id('disc'), [173, 0, 173, 346], '#212B36', '#439BA3')}
              {gradient(id('ring'), [50, 50, 296, 296], '#99B7F5', '#90E4DE')}
              {gradient(id('ribbon'), [4, 2, 16, 22], 'white', '#05C2B4')}
            </Defs>
            <Circle cx={173} cy={173} r={166} fill={`url(#${id('disc')})`} />
            <Circle cx={173} cy={173} r={166} stroke={`url(#${id('ring')})`} strokeWidth={14} />
            <G transform="translate(70 68) scale(8.4)">
              <Ribbon stroke={`url(#${id('ribbon')})`} sparkles={['white', '#47D2C8']} />
            </G>
          </>
        )}
      </LocalIds>
    </Drawing>
  );
}

/** The mark alone, for a dark ground. */
export function NimbiLogo(props: RootProps) {
  // At scale 1.2 the 24 units become 28.8, which fills the width of 29.
  return (
    <Drawing width={29} height={32} viewBox="0 0 29 32" {...props}>
      <LocalIds>
        {(id) => (
          <>
            <Defs>{gradient(id('pale'), [4, 2, 16, 22], 'white', '#B1ECE8')}</Defs>
            <G transform="translate(0 1.6) scale(1.2)">
              <Ribbon stroke={`url(#${id('pale')})`} sparkles={['#AEEBE7', '#B0ECE7']} />
            </G>
          </>
        )}
      </LocalIds>
    </Drawing>
  );
}

/** In a box of 24 × 24. */
function Ribbon({ stroke, sparkles }: { stroke: string; sparkles: [large: string, small: string] }) {
  // Sparkles come after the ribbon and so lie on top of it.
  return (
    <>
      <Path d={speechSwirlLine} stroke={stroke} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
      <Shape d={sparkleLine} fill={sparkles[0]} transform="translate(17 13.5) scale(.27)" />
      <Shape d={sparkleLine} fill={sparkles[1]} transform="translate(20 18.5) scale(.17)" />
    </>
  );
}

/**
 * The coordinates count in the units of the element painted, inside its group's transform. That is
 * why the ribbon's gradients use the 24-unit box even in the 346-unit badge.
 */
const gradient = (id: string, [x1, y1, x2, y2]: number[], from: string, to: string) => (
  <LinearGradient id={id} x1={x1} y1={y1} x2={x2} y2={y2} gradientUnits="userSpaceOnUse">
    <Stop offset={0} stopColor={from} />
    <Stop offset={1} stopColor={to} />
  </LinearGradient>
);
