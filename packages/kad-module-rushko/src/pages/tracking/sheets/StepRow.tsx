/*
 * Lays out one row of a vertical progress line: an icon between two connectors, the texts and an
 * optional button. It knows nothing about orders, as colours, dimming and the action all come from
 * the caller.
 */
import { Button, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * A lower limit only: longer texts make the row taller, and the connectors grow with it.
 */
export const MIN_STEP_HEIGHT = 60;

interface Connector {
  /** Without a colour the line keeps its space, but is invisible. */
  color?: string;
  isDimmed?: boolean;
}

interface StepRowProps {
  icon: ReactNode;
  above: Connector;
  below: Connector;
  /**
   * Sets only the test ID and has no effect on the look.
   */
  isCurrent?: boolean;
  isDimmed?: boolean;
  action?: { title: string; color?: string; onPress: () => void };
  /** The step's texts. */
  children: ReactNode;
}

/** One step of an order or a return. The connectors of neighbouring rows join into one line. */
export function StepRow({ icon, above, below, isCurrent, isDimmed, action, children }: StepRowProps) {
  return (
    <View testID={isCurrent ? 'current-tracking-step' : undefined} style={[styles.row, isDimmed && styles.dimmed]}>
      <View style={styles.iconColumn}>
        <StatusConnector {...above} />
        {icon}
        <StatusConnector {...below} />
      </View>
      <View accessible style={styles.texts}>
        {children}
      </View>
      {action && (
        <Button
          title={action.title}
          width="auto"
          height={36}
          paddingHorizontal={14}
          borderRadius={72}
          fontSize={14}
          fontFamily={Fonts.OpenSansBold700}
          textTransform="capitalize"
          titleColor={theme.colors.white}
          buttonColor={action.color ?? theme.colors.brindleTeal}
          onPress={() => action.onPress()}
        />
      )}
    </View>
  );
}

function StatusConnector({ color, isDimmed }: Connector) {
  return <View style={[styles.connector, { backgroundColor: color }, isDimmed && styles.dimmed]} />;
}

/**
 * `alignSelf: 'stretch'` gives the icon column the row's full height despite the row's centring.
 * Without it the connectors' `flex: 1` would have no height to fill and the line would break up.
 * Vertical padding belongs in `texts` for the same reason: on `row` it would leave gaps between
 * neighbouring connectors.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: theme.margin },
  dimmed: { opacity: 0.3 },
  iconColumn: { alignSelf: 'stretch', alignItems: 'center', width: 41 },
  connector: { flex: 1, width: 3 },
  texts: { flex: 1, justifyContent: 'center', minHeight: MIN_STEP_HEIGHT, paddingVertical: 6 },
});
