import { SvgXml } from 'react-native-svg';
import type { SvgTextProps } from './types';

/** Draws the text of an SVG image that a service sent. One that cannot be read stays blank. */
export const SvgText = (props: SvgTextProps) => <SvgXml {...props} onError={() => {}} />;
