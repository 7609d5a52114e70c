/*
 * Draws the pictures for the swipe tutorial and the plain white controls of the smart basket.
 * Props are spread over the defaults, so a caller can change the size, while the paths keep to
 * their viewBox.
 */
import { Defs, Drawing, infoLine, Line, LocalIds, type RootProps, Shape } from 'kad-ui-library/artwork';
import { Circle, RadialGradient, Stop } from 'react-native-svg';

/** Where the fingertip touches, in the swipe tutorial. */
export function Ball(props: RootProps) {
  // Solid out to 35% of the radius, about 6 units, then fading to nothing at the rim, so no hard
  // edge shows.
  return (
    <Drawing width={30} height={30} viewBox="0 0 35 35" {...props}>
      <LocalIds>
        {(id) => (
          <>
            <Defs>
              <RadialGradient id={id('glow')} cx={17.5} cy={17.5} r={17.5} gradientUnits="userSpaceOnUse">
                <Stop offset={0.35} stopColor="#7297EF" />
                <Stop offset={1} stopColor="#87EED7" stopOpacity={0} />
              </RadialGradient>
            </Defs>
            <Circle cx={17.5} cy={17.5} r={17.5} fill={`url(#${id('glow')})`} />
          </>
        )}
      </LocalIds>
    </Drawing>
  );
}

/** Points up; the fingertip is at (26, 2). */
export function Hand(props: RootProps) {
  // The fingertip is in viewBox units: at the default 60 by 70 it lies near (21, 2) on screen.
  // Whoever lines it up with a touch point must scale it.
  return (
    <Drawing width={60} height={70} viewBox="0 0 74 86" {...props}>
      <Shape
        d="M20 8a6 6 0 0 1 12 0v30h1.5v-8a5.75 5.75 0 0 1 11.5 0v10h1.5v-6a5.5 5.5 0 0 1 11 0v9H59v-4a5.5 5.5 0 0 1 11 0v21c0 14-9 24-23 24h-4c-8 0-13-3-17.5-8.5L4.5 52a5.8 5.8 0 0 1 8.2-8.1L20 51Z"
        fill="white"
      />
    </Drawing>
  );
}

export function CloseIcon(props: RootProps) {
  return (
    <Drawing width={16} height={16} viewBox="0 0 16 16" {...props}>
      <Line d="m2 2 12 12M14 2 2 14" stroke="white" />
    </Drawing>
  );
}

/**
 * Colour is taken out of the props to reach the stroke; CloseIcon and Undo fix theirs to white.
 */
export function InfoIcon({ color = 'white', ...root }: RootProps) {
  return (
    <Drawing width={16} height={16} viewBox="0 0 16 16" {...root}>
      <Line d={infoLine} stroke={color} transform="scale(.6667)" />
    </Drawing>
  );
}

export function Undo(props: RootProps) {
  return (
    <Drawing width={15} height={17} viewBox="0 0 15 17" {...props}>
      <Line d="M5 2 1.5 5.5 5 9M1.5 5.5H9a4.75 4.75 0 0 1 0 9.5H4" stroke="white" strokeWidth={1.7} opacity={0.4} />
    </Drawing>
  );
}
