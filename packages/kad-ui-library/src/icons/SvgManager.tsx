// No screen uses this yet.

import { svgFiles } from './svgFiles';

export interface SvgManagerProps {
  iconName: string;
  width?: number;
  height?: number;
}

/** Draws one of the artworks by its name. */
export function SvgManager({ iconName, width, height }: SvgManagerProps) {
  const Artwork = Object.hasOwn(svgFiles, iconName) ? svgFiles[iconName as keyof typeof svgFiles] : undefined;
  return Artwork ? <Artwork width={width} height={height} /> : null;
}
