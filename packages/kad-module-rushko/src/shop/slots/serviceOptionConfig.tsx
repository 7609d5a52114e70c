import { theme } from 'kad-ui-library';
import { Drawing, Line, Shape, scooterShape, smartphoneLine, truckLine } from 'kad-ui-library/artwork';
import type { ComponentType, ReactNode } from 'react';
import { Circle, G } from 'react-native-svg';
import { serviceOptionId } from '../../serviceOptions';

interface IconProps {
  size?: number;
  color?: string;
  /** Draws the icon in white on a disc of its colour. */
  hasBackgroundColor?: boolean;
}

interface ServiceOptionLook {
  icon: ComponentType<IconProps>;
  defaultText: string;
  supportsTimeslot: boolean;
  iconPosition: 'left' | 'right';
  color: string;
}

const { brindleTeal, brindleHyperGreen, black } = theme.colors;

function drawn(glyph: (color: string) => ReactNode, ownColor: string) {
  return function ServiceOptionIcon({ size = 24, color = ownColor, hasBackgroundColor }: IconProps) {
    return (
      <Drawing width={size} height={size} viewBox="0 0 24 24">
        {hasBackgroundColor && <Circle cx={12} cy={12} r={12} fill={color} />}
        <G transform={hasBackgroundColor ? 'translate(4.8 4.8) scale(.6)' : undefined}>
          {glyph(hasBackgroundColor ? theme.colors.white : color)}
        </G>
      </Drawing>
    );
  };
}

const sixtyMinuteLook: ServiceOptionLook = {
  icon: drawn((color) => <Shape d={scooterShape} fill={color} />, brindleTeal),
  defaultText: 'Groceries',
  supportsTimeslot: true,
  iconPosition: 'right',
  color: brindleTeal,
};

/** How a way of delivery looks. Only these three are ever shown. */
export const SERVICE_OPTION_CONFIG: Partial<Record<serviceOptionId, ServiceOptionLook>> = {
  [serviceOptionId.SixtyMinute]: sixtyMinuteLook,
  [serviceOptionId.OneDay]: {
    icon: drawn((color) => <Line d={truckLine} stroke={color} />, brindleHyperGreen),
    defaultText: 'Hyper',
    supportsTimeslot: true,
    iconPosition: 'right',
    color: brindleHyperGreen,
  },
  [serviceOptionId.Digital]: {
    icon: drawn((color) => <Line d={smartphoneLine} stroke={color} />, black),
    defaultText: 'DIGITAL',
    supportsTimeslot: false,
    iconPosition: 'left',
    color: black,
  },
};

/** An option without artwork of its own gets the 60-minute look. */
export const lookOf = (option?: serviceOptionId | '' | null) =>
  (option && SERVICE_OPTION_CONFIG[option]) || sixtyMinuteLook;
