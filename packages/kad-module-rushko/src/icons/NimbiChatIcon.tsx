import { generateTestId } from 'kad-engine';
import {
  Defs,
  type IconProps,
  LocalIds,
  Shape,
  SizedDrawing,
  sparkleLine,
  speechSwirlLine,
} from 'kad-ui-library/artwork';
import { G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { chat } from './lettering';

const BADGE = { x: 0.404114, y: 0.404114, width: 74.1918, height: 31.1918, rx: 7.67817 };

/** The way into the assistant's chat. */
export function NimbiChatIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[75, 32]} width={width} height={height} testID={generateTestId('nimbi-chat-icon')}>
      <LocalIds>
        {(id) => (
          <>
            <Defs>
              <LinearGradient id={id('face')} x1={37.5} y1={0} x2={37.5} y2={32} gradientUnits="userSpaceOnUse">
                <Stop offset={0} stopColor="#3F8B94" />
                <Stop offset={1} stopColor="#212B36" />
              </LinearGradient>
              <LinearGradient id={id('edge')} x1={0} y1={0} x2={75} y2={32} gradientUnits="userSpaceOnUse">
                <Stop offset={0} stopColor="#708EF1" />
                <Stop offset={0.451923} stopColor="#87EED7" />
                <Stop offset={1} stopColor="#E8F2F3" />
              </LinearGradient>
              <LinearGradient id={id('ribbon')} x1={4} y1={2} x2={16} y2={22} gradientUnits="userSpaceOnUse">
                <Stop offset={0} stopColor="white" />
                <Stop offset={1} stopColor="#05C2B4" />
              </LinearGradient>
            </Defs>
            <Rect {...BADGE} fill={`url(#${id('face')})`} />
            <Rect {...BADGE} stroke={`url(#${id('edge')})`} strokeWidth={0.808228} />
            <G transform="translate(9 5.5) scale(.875)">
              <Path d={speechSwirlLine} stroke={`url(#${id('ribbon')})`} strokeWidth={2.00764} />
              <Shape d={sparkleLine} fill="white" transform="translate(17 13.5) scale(.27)" />
              <Shape d={sparkleLine} fill="#47D2C8" transform="translate(20 18.5) scale(.17)" />
            </G>
          </>
        )}
      </LocalIds>
      <Shape d={chat} fill="#DEF4F5" transform="translate(35 10)" />
    </SizedDrawing>
  );
}
