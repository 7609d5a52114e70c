import { theme } from 'kad-ui-library';
import { Line, mapPinLine } from 'kad-ui-library/artwork';
import { G, Path } from 'react-native-svg';
import { Glyph, type GlyphProps } from '../../../icons/kitIcons';

export function LocationPinIcon({ color = '#1BB1AA', ...glyph }: GlyphProps) {
  return (
    <Glyph {...glyph}>
      <G transform="translate(9 9) scale(1.25)">
        <Line d={mapPinLine} stroke={color} />
      </G>
    </Glyph>
  );
}

export function CaretDownIcon({ color = theme.colors.charcoalbase, ...glyph }: GlyphProps) {
  return (
    <Glyph {...glyph}>
      <Path d="M14 19h20L24 31z" fill={color} />
    </Glyph>
  );
}
