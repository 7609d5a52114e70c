import { createElement, type ReactNode, useId } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { G, Mask, Path, Defs as SvgDefs } from 'react-native-svg';

/** What a caller may set on the root of a drawing that hands its props on. */
export interface RootProps {
  width?: number | string | null;
  height?: number | string | null;
  viewBox?: string;
  fill?: string;
  color?: string;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  preserveAspectRatio?: string;
}

interface DrawingProps extends RootProps {
  viewBox: string;
  children: ReactNode;
  // Tab bars and fields hand these to their icons besides; a browser would refuse them on the root.
  focused?: boolean;
  hasBackgroundColor?: boolean;
  fillColor?: string;
}

/**
 * The root of every drawing: decoration, whose meaning stands in words beside it or on its button. Where the caller
 * gives no width or height, the view box does.
 */
export function Drawing(props: DrawingProps) {
  const { width, height, style, focused, hasBackgroundColor, fillColor, ...root } = props;
  const [, , boxWidth, boxHeight] = root.viewBox.split(' ').map(Number);
  return (
    <Svg
      aria-hidden
      fill="none"
      {...root}
      {...(width != null && { width })}
      {...(height != null && { height })}
      style={[width == null && { width: boxWidth }, height == null && { height: boxHeight }, style]}
    />
  );
}

interface SizedDrawingProps {
  box: [width: number, height: number];
  width?: number;
  height?: number;
  testID?: string;
  children: ReactNode;
}

/** A drawing whose caller may set its width and height; by default it is as large as its view box. */
export function SizedDrawing({ box, width, height, ...root }: SizedDrawingProps) {
  return <Drawing width={width ?? box[0]} height={height ?? box[1]} viewBox={`0 0 ${box[0]} ${box[1]}`} {...root} />;
}

interface PathProps {
  d: string;
  fill?: string;
  fillOpacity?: number;
  stroke?: string;
  strokeWidth?: number;
  strokeDasharray?: string;
  opacity?: number;
  transform?: string;
}

/** A shape to be filled; its holes follow from the even-odd rule. */
export function Shape(props: PathProps) {
  return <Path fillRule="evenodd" clipRule="evenodd" {...props} />;
}

/** A line drawing with round ends, 2 wide. */
export function Line(props: PathProps) {
  return <Path strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" {...props} />;
}

/** Definitions of masks, clips and gradients; the library's types for browsers refuse its children as JSX. */
export function Defs({ children }: { children: ReactNode }) {
  return createElement(SvgDefs, undefined, children);
}

/**
 * Ids for masks, clips and gradients. In a browser an id belongs to the whole page, where a second copy of the icon
 * would take the first one's gradient, or none while that one is hidden: there every copy gets ids of its own.
 */
export function LocalIds({ children }: { children: (id: (name: string) => string) => ReactNode }) {
  const copy = useId().replace(/\W/g, '');
  return children((name) => (Platform.OS === 'web' ? `${name}-${copy}` : name));
}

/** Shows its children only inside a shape, which is drawn in white. */
export function Masked({ by, children }: { by: ReactNode; children: ReactNode }) {
  return (
    <LocalIds>
      {(id) => (
        <>
          <Mask id={id('mask')}>{by}</Mask>
          <G mask={`url(#${id('mask')})`}>{children}</G>
        </>
      )}
    </LocalIds>
  );
}

/** The colour of most glyphs. */
export const DARK = '#212B36';

/** What the lookups by name hand to an icon; each uses what it needs. */
export interface IconProps {
  width?: number;
  height?: number;
  color?: string;
  fillColor?: string;
}

/** Props of the square icons. */
export interface SizeProps {
  size?: number;
  color?: string;
  testId?: string;
}

/** Props of the icons whose sides are set apart. */
export interface BoxProps {
  width?: number;
  height?: number;
  color?: string;
}
