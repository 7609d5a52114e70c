// No screen uses this yet.

import { ErrorIcon, InfoIcon, SuccessIcon, WarningIcon } from './statusIcons';

const svgFiles = { success: SuccessIcon, warning: WarningIcon, info: InfoIcon, error: ErrorIcon };

interface SvgManagerProps {
  iconName?: string;
  width?: number;
  height?: number;
}

/** Draws one of the four status drawings by its name, and nothing under any other. */
export function SvgManager({ iconName = '', width, height }: SvgManagerProps) {
  const Status = Object.hasOwn(svgFiles, iconName) ? svgFiles[iconName as keyof typeof svgFiles] : undefined;
  return Status ? <Status width={width} height={height} /> : null;
}
