import type { SvgTextProps } from './types';

/** As an image, never as markup of the page: an image runs no script and loads nothing. */
export const SvgText = ({ xml, width, height }: SvgTextProps) => (
  <img alt="" draggable={false} width={width} height={height} src={`data:image/svg+xml,${encodeURIComponent(xml)}`} />
);
