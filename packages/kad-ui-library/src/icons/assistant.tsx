import { LinearGradient, Path, Stop } from 'react-native-svg';
import { speechSwirlLine } from '../artwork/lines/messages';
import { microphoneCapsuleLine, microphoneHolderLine } from '../artwork/lines/speech';
import { microphoneStandShape } from '../artwork/shapes/speech';
import { DARK, Defs, Drawing, Line, LocalIds, Shape, type SizeProps } from './drawing';

interface NimbiChatIconProps extends Omit<SizeProps, 'color'> {
  color?: string | null;
}

export function NimbiChatIcon({ size = 24, color, testId = 'NimbiChatIcon' }: NimbiChatIconProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={testId}>
      {color == null ? <ShadedSwirl /> : <Path d={speechSwirlLine} stroke={color} strokeWidth={2.00764} />}
    </Drawing>
  );
}

function ShadedSwirl() {
  return (
    <LocalIds>
      {(id) => (
        <>
          <Defs>
            <LinearGradient
              id={id('swirl')}
              x1={1.00317}
              y1={2.03766}
              x2={10.1585}
              y2={22.2118}
              gradientUnits="userSpaceOnUse"
            >
              <Stop offset={0.00480771} stopColor="#56D3DE" />
              <Stop offset={0.466346} stopColor="#439BA3" />
              <Stop offset={1} stopColor="#398289" />
            </LinearGradient>
          </Defs>
          <Path d={speechSwirlLine} stroke={`url(#${id('swirl')})`} strokeWidth={2.00764} />
        </>
      )}
    </LocalIds>
  );
}

export function ArrowUpIcon({ size = 16, color = '#FFFFFF', testId = 'ArrowUpIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 16 16" testID={testId}>
      <Line d="M8 13.5v-11M3 7.5l5-5 5 5" stroke={color} strokeWidth={1.88} />
    </Drawing>
  );
}

export function VoiceIcon({ size = 24, color = DARK, testId = 'VoiceIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={testId}>
      <Line d={microphoneCapsuleLine} stroke={color} />
      <Line d={microphoneHolderLine} stroke={color} />
      <Shape d={microphoneStandShape} fill={color} />
    </Drawing>
  );
}
