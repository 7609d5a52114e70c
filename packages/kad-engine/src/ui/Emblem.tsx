import { theme } from 'kad-ui-library';
import { Drawing, Line } from 'kad-ui-library/artwork';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

const { colors } = theme;

export interface EmblemProps {
  /** A line drawing on a 24 grid. */
  drawing: string;
  /** Up to three small drawings around it, for friendly pages. */
  accents?: string[];
  color?: string;
  discColor?: string;
}

/** A line drawing on a disc, for pages that are empty, failed or done. */
export function Emblem({
  drawing,
  accents = [],
  color = colors.brindleDark,
  discColor = colors.brindleLight,
}: EmblemProps) {
  // On a small phone the picture gives way, so that the buttons stay in sight.
  const isSmallPhone = useWindowDimensions().height < SMALL_PHONE;
  const size = isSmallPhone && accents.length === 0 ? 80 : 120;
  const drawingSize = Math.round(size * 0.47);
  return (
    <View style={[styles.disc, { width: size, height: size, backgroundColor: discColor }]}>
      <Drawing viewBox="0 0 24 24" width={drawingSize} height={drawingSize}>
        <Line d={drawing} stroke={color} strokeWidth={1.5} />
      </Drawing>
      {accents.map((line, index) => (
        <View key={line} style={[styles.accent, accentStyles[index]]}>
          <Drawing viewBox="0 0 24 24" width={24} height={24}>
            <Line d={line} stroke={colors.charcoalbase} strokeWidth={1.5} />
          </Drawing>
        </View>
      ))}
    </View>
  );
}

const SMALL_PHONE = 700;

const accentStyles: ViewStyle[] = [
  { top: -8, left: -36, backgroundColor: colors.raDerizuFauxSalmonLight },
  { top: 4, right: -44, backgroundColor: colors.alertLight },
  { bottom: -12, right: -20, backgroundColor: colors.positiveLight },
];

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 60 },
  accent: {
    position: 'absolute',
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
  },
});
