import type { TrackingScript } from 'kad-contracts/pharmacy';
import { safeNavigate, theme } from 'kad-engine';
import { useReducer } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { nextOpenScriptId } from './rules';
import { SwipeableScriptTrackingBar } from './SwipeableScriptTrackingBar';

const TRANSITION = LinearTransition.duration(200);

interface TrackingRowsProps {
  scripts: TrackingScript[];
  onDismiss: (scriptId: string) => void;
}

export function TrackingRows({ scripts, onDismiss }: TrackingRowsProps) {
  const [openScriptId, report] = useReducer(nextOpenScriptId, null);
  return (
    <Animated.View testID="script-tracking-bars" layout={TRANSITION} style={styles.bars}>
      {scripts.map((script) => {
        const { id } = script;
        return (
          <Animated.View key={id} layout={TRANSITION}>
            <SwipeableScriptTrackingBar
              testID={`script-tracking-bar-${id}`}
              script={script}
              isOpen={id === openScriptId}
              onPress={openMyScripts}
              onSwipeStart={() => report({ kind: 'swipeStart', id })}
              onOpenChange={(open) => report({ kind: 'openChange', id, open })}
              onDismiss={() => {
                report({ kind: 'openChange', id, open: false });
                onDismiss(id);
              }}
            />
          </Animated.View>
        );
      })}
    </Animated.View>
  );
}

const openMyScripts = () => safeNavigate('module-curavo-My Scripts');

const styles = StyleSheet.create({
  bars: { gap: 8, paddingVertical: 12, overflow: 'hidden', backgroundColor: `${theme.colors.skyLight}F2` },
});
