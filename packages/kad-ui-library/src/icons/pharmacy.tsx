import type { ReactNode } from 'react';
import { Circle, ClipPath, G, Rect } from 'react-native-svg';
import { clockLine } from '../artwork/lines/delivery';
import { pillLine, scriptLine, shieldLine } from '../artwork/lines/health';
import { zoomInLine } from '../artwork/lines/shopping';
import { openLinkShape } from '../artwork/shapes/arrows';
import { pencilShape } from '../artwork/shapes/changes';
import { scriptShape, shieldRightHalfShape } from '../artwork/shapes/health';
import { magnifierShape } from '../artwork/shapes/shopping';
import { medicalCrossShape } from '../artwork/shapes/signs';
import { theme } from '../theme';
import { DARK, Defs, Drawing, Line, LocalIds, Masked, Shape, type SizeProps } from './drawing';

export function CuravoShieldShaded({ size = 24, testId = 'CuravoShieldShaded' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={testId}>
      <G transform="translate(-1.2 -1.2) scale(1.1)">
        <Shape d={shieldLine} fill="#00A289" />
        <Shape d={shieldRightHalfShape} fill="#A2C72C" />
        <Shape d={medicalCrossShape} fill="#fff" />
      </G>
    </Drawing>
  );
}

export function ScriptLineIcon({ size = 24, color = '#00A289', testId = 'ScriptLineIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={testId}>
      <Shape d={scriptShape} fill={color} transform="translate(-2.3 -1.1) scale(1.1)" />
    </Drawing>
  );
}

interface MedicineIconProps extends SizeProps {
  fill?: string;
}

/** Its fill colours the lines of the plus. */
export function MedicineIcon(props: MedicineIconProps) {
  const { size = 48, color = theme.colors.charcoalbase, fill = theme.colors.curavoTeal } = props;
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={props.testId ?? 'MedicineIcon'}>
      <LocalIds>
        {(id) => (
          <>
            <Defs>
              <ClipPath id={id('clip0_MedicineIcon')}>
                <Rect width={24} height={24} fill="white" />
              </ClipPath>
            </Defs>
            <G clipPath={`url(#${id('clip0_MedicineIcon')})`}>
              <Line d={pillLine} stroke={color} strokeWidth={2.35} transform="matrix(-.851 0 0 .851 21 3)" />
              <Line d="M19.5 1.5v5M17 4h5" stroke={fill} />
            </G>
          </>
        )}
      </LocalIds>
    </Drawing>
  );
}

export function EditIcon({ size = 24, color = '#00A289', testId = 'EditIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 16 16" testID={testId}>
      <Shape d={pencilShape} fill={color} transform="translate(-.72 -.73) scale(.727)" />
    </Drawing>
  );
}

export function PendingIcon({ size = 16, color = '#fff', testId = 'PendingIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 12 12" testID={testId}>
      <Line d={clockLine} stroke={color} strokeWidth={1.82} transform="translate(-.6 -.6) scale(.55)" />
    </Drawing>
  );
}

export function MagnifyingGlassWithPlusIcon(props: SizeProps) {
  const { size = 21, color = theme.colors.charcoalbase, testId = 'MagnifyingGlassWithPlusIcon' } = props;
  return (
    <Drawing width={size} height={size} viewBox="0 0 21 20" testID={testId}>
      <Line d={zoomInLine} stroke={color} strokeWidth={1.90476} transform="translate(-1.5 -2)" />
    </Drawing>
  );
}

export function CuravoShieldLine({ size = 24, color = DARK, testId = 'CuravoShieldLine' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={testId}>
      <Line d={shieldLine} stroke={color} />
      <Shape d={medicalCrossShape} fill={color} />
    </Drawing>
  );
}

export function ScriptSubmittedIcon({ size = 24, color = '#00A289', testId = 'ScriptSubmittedIcon' }: SizeProps) {
  return (
    <ScriptWithBadge size={size} color={color} testId={testId}>
      <Line d="M3.5 6h5M6.5 4l2 2-2 2" stroke="#fff" strokeWidth={1.2} />
    </ScriptWithBadge>
  );
}

export function ScriptInReviewIcon({ size = 24, color = '#38A8AE', testId = 'ScriptInReviewIcon' }: SizeProps) {
  return (
    <ScriptWithBadge size={size} color={color} testId={testId}>
      <Shape d={magnifierShape} fill="#fff" transform="translate(1.8 1.8) scale(.35)" />
    </ScriptWithBadge>
  );
}

/** A sheet with what happened to it in a badge at its upper left. */
function ScriptWithBadge({ size, color, testId, children }: SizeProps & { children: ReactNode }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID={testId}>
      <Line d={scriptLine} stroke={color} />
      <Line d="M14.5 7H15M14.5 10H15M10 13h5" stroke={color} />
      <Masked by={<Circle cx={6} cy={6} r={6} fill="white" />}>
        <Circle cx={6} cy={6} r={6} fill="#00A289" />
        {children}
      </Masked>
    </Drawing>
  );
}

export function ApproveIcon({ size = 24, color = '#fff', testId = 'ApproveIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 40 40" testID={testId}>
      <Line d="M10 21l7 7 13-15" stroke={color} strokeWidth={4} />
    </Drawing>
  );
}

export function DeclineIcon({ size = 16, color = '#fff', testId = 'DeclineIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 40 40" testID={testId}>
      <Line d="M13.5 13.5l13 13M26.5 13.5l-13 13" stroke={color} strokeWidth={3.011} />
    </Drawing>
  );
}

export function CloseIcon({ size = 17, color = '#00A289', testId = 'CloseIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 13 13" testID={testId}>
      <Line d="M2 2l9 9M11 2l-9 9" stroke={color} strokeWidth={2.909} />
    </Drawing>
  );
}

export function OpenLinkIcon({ size = 16, color = '#fff', testId = 'OpenLinkIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 15 15" testID={testId}>
      <Shape d={openLinkShape} fill={color} transform="translate(-1.5 -1.5) scale(.75)" />
    </Drawing>
  );
}
