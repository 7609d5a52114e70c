import { theme } from 'kad-ui-library';
import { Drawing, Line } from 'kad-ui-library/artwork';
import { StyleSheet, View, type ViewStyle } from 'react-native';

const { colors } = theme;

export interface EmblemProps {
  /** A line drawing on a 24 grid. */
  drawing: string;
  /** Up to three small drawings around it, for friendly pages. */
  accents?: string[];
}

/** A line drawing on a disc, for pages that are empty, failed or done. */
export function Emblem({ drawing, accents = [] }: EmblemProps) {
  return (
    <View style={styles.disc}>
      <Drawing viewBox="0 0 24 24" width={56} height={56}>
        <Line d={drawing} stroke={colors.brindleDark} strokeWidth={1.5} />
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

const accentStyles: ViewStyle[] = [
  { top: -8, left: -36, backgroundColor: colors.raDerizuFauxSalmonLight },
  { top: 4, right: -44, backgroundColor: colors.alertLight },
  { bottom: -12, right: -20, backgroundColor: colors.positiveLight },
];

const styles = StyleSheet.create({
  disc: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 60,
    backgroundColor: colors.brindleLight,
  },
  accent: {
    position: 'absolute',
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
  },
});
