import { pdfWord } from '../artwork/lettering/pdf';
import { binLine } from '../artwork/lines/changes';
import { fileLine } from '../artwork/lines/papers';
import { cameraAddLine, imagesLine } from '../artwork/lines/pictures';
import { cameraOffDiscShape } from '../artwork/shapes/pictures';
import { crossShape } from '../artwork/shapes/signs';
import { theme } from '../theme';
import { DARK, Drawing, Line, type RootProps, Shape, type SizeProps } from './drawing';

export function AddPhotoCameraIcon({ size = 25, color = '#00A289', testId = 'AddPhotoCameraIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 25 25" testID={testId}>
      <Line d={cameraAddLine} stroke={color} transform="translate(-.83 -.83) scale(1.111)" />
    </Drawing>
  );
}

export function ImageLibraryIcon({ size = 24, color = DARK, testId = 'ImageLibraryIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={testId}>
      <Line d={imagesLine} stroke={color} />
    </Drawing>
  );
}

export function PdfDocumentIcon({ size = 24, color = DARK, testId = 'PdfDocumentIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={testId}>
      <Line d={fileLine} stroke={color} />
      <Shape d={pdfWord} fill="white" stroke={color} strokeWidth={0.46401} transform="translate(6.5 13.3)" />
    </Drawing>
  );
}

export function TrashIcon({ size = 24, color = theme.colors.charcoalbase, testId = 'TrashIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={testId}>
      <Line d={binLine} stroke={color} />
    </Drawing>
  );
}

interface OverlayIconProps {
  svgProps?: RootProps;
  pathProps?: { fill?: string; opacity?: number };
  testID?: string;
}

export function CameraDisabled({ svgProps, pathProps, testID = 'camera-disabled-icon' }: OverlayIconProps) {
  return (
    <Drawing width={120} height={120} viewBox="0 0 120 120" testID={testID} {...svgProps}>
      <Shape d={cameraOffDiscShape} fill="white" transform="scale(5)" {...pathProps} />
    </Drawing>
  );
}

export function OverlayCloseIcon(props: OverlayIconProps) {
  const { svgProps, pathProps, testID = 'permission-blocked-close-icon' } = props;
  return (
    <Drawing width={48} height={48} viewBox="0 0 48 48" testID={testID} {...svgProps}>
      <Shape d={crossShape} fill="#000" transform="translate(8.57 8.57) scale(1.286)" {...pathProps} />
    </Drawing>
  );
}
