/*
 * Draws the chat's line icons as stroked paths, written in the units of the box or viewBox beside
 * them. Width and height scale that box, so path numbers stay the same at any size. Where an icon
 * takes a colour, it goes to the stroke.
 */
import { generateTestId, theme } from 'kad-engine';
import { basketLine, DARK, Drawing, type IconProps, Line, SizedDrawing } from 'kad-ui-library/artwork';

/**
 * In units of a 16 by 16 box; the half turn for a dislike depends on that size.
 */
const THUMB =
  'M4.7 7.2 7.4 1.5c1.2 0 2 .9 2 2v2.4h3.7c.9 0 1.5.8 1.4 1.6l-1 5.8c-.1.7-.7 1.2-1.4 1.2H4.7ZM4.7 7.2H2.8c-.7 0-1.3.6-1.3 1.3v4.7c0 .7.6 1.3 1.3 1.3h1.9Z';

interface ThumbIconProps extends IconProps {
  variant?: 'like' | 'dislike';
  filled?: boolean;
}

/**
 * A dislike is the same path turned half round the box's centre (8, 8), so (4.7, 7.2) lands on
 * (11.3, 8.8) and the cuff moves to the right. A filled dislike has the test ID
 * "thumb-icon-dislike-filled".
 */
export function ThumbIcon({ variant = 'like', filled = false, color = '#FFFFFF', width, height }: ThumbIconProps) {
  return (
    <SizedDrawing
      box={[16, 16]}
      width={width}
      height={height}
      testID={`thumb-icon-${variant}${filled ? '-filled' : ''}`}
    >
      <Line
        d={THUMB}
        stroke={color}
        strokeWidth={1.33333}
        fill={filled ? color : 'none'}
        transform={variant === 'like' ? undefined : 'rotate(180 8 8)'}
      />
    </SizedDrawing>
  );
}

/**
 * The scale thins the stroke too: 1.9046 × .875 is about 1.67 units of the 21-unit box.
 */
export function BasketIcon({ color = DARK, width = 20, height = 20 }: IconProps) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 21 21" testID={generateTestId('BasketIcon')}>
      <Line d={basketLine} stroke={color} strokeWidth={1.9046} transform="scale(.875)" />
    </Drawing>
  );
}

/**
 * The arc round (24, 24) stops short at the upper left, where the arrowhead's corner sits at (14,
 * 20).
 */
export function ViewChatHistoryIcon({ color = theme.colors.greyLight, width, height }: IconProps) {
  return (
    <SizedDrawing box={[48, 48]} width={width} height={height} testID="view-chat-history-icon">
      <Line d="M14 24a10 10 0 1 0 3-7.1L14 20m0-5.5V20h5.5M24 18.5V24l4 2.5" stroke={color} />
    </SizedDrawing>
  );
}

/**
 * The bubble's outline stays open between (26, 15) and (33, 23) to leave room for the plus centred
 * on (33, 15.5).
 */
export function NewChatIcon({ color = theme.colors.greyLight, width, height }: IconProps) {
  return (
    <SizedDrawing box={[48, 48]} width={width} height={height} testID="new-chat-icon">
      <Line d="M26 15h-9a3 3 0 0 0-3 3v17l4.5-4H30a3 3 0 0 0 3-3v-5M19 21h5m-5 5h9M33 12v7m-3.5-3.5h7" stroke={color} />
    </SizedDrawing>
  );
}

/**
 * Takes no colour: the strokes stay white, so it needs a darker ground.
 */
export function FilePdfIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[16, 16]} width={width} height={height} testID="file-pdf-icon">
      <Line d="M2.5 7.5V2.8c0-.7.6-1.3 1.3-1.3h5.7l4 4v2m-4-6v4h4" stroke="white" strokeWidth={1.2} />
      <Line
        d="M2.5 14.5V10h1a1.3 1.3 0 0 1 0 2.6h-1M6.8 10v4.5h.5a2.25 2.25 0 0 0 0-4.5ZM11.5 14.5V10h2.3m-2.3 2.4h1.8"
        stroke="white"
        strokeWidth={1.1}
      />
    </SizedDrawing>
  );
}

export function RightChevronIcon({ color = DARK, width = 16, height = 16 }: IconProps) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 8 16" testID="right-chevron-icon">
      <Line d="m1 2 6 6-6 6" stroke={color} />
    </Drawing>
  );
}
