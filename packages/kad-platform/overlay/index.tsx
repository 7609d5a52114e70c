import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Keyboard,
  Modal,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';
import type { InertViewProps, ModalWindowProps } from './types';

/**
 * A window over all that were mounted before it. iOS refuses a modal beside one that is presented, so there only the
 * first is a real one, over which the system can still present its pickers; the others lie in the app's own window.
 */
export function ModalWindow({ isOnlyModal, ...props }: ModalWindowProps) {
  if (Platform.OS === 'ios' && !isOnlyModal) return <WindowOverlay {...props} />;
  if (props.veil) return <VeiledModal {...props} />;
  return <Modal statusBarTranslucent {...props} />;
}

type WindowProps = Omit<ModalWindowProps, 'isOnlyModal'>;

/** The system would slide the veil in with the sheet: it fades both, and the sheet slides by itself. */
function VeiledModal({ veil, children, ...modal }: WindowProps) {
  const progress = useProgress({ ...modal, onDismiss: () => {} });
  return (
    <Modal statusBarTranslucent {...modal} animationType="fade">
      <View style={[StyleSheet.absoluteFill, { backgroundColor: veil }]} />
      <Sliding progress={progress}>{children}</Sliding>
    </Modal>
  );
}

function WindowOverlay(props: WindowProps) {
  const { animationType, presentationStyle, veil, onRequestClose } = props;
  const progress = useProgress(props);

  // A presented modal does this too; the keyboard would cover the window's buttons.
  useEffect(() => Keyboard.dismiss(), []);

  const isCard = presentationStyle === 'pageSheet' || presentationStyle === 'formSheet';
  const Moving = animationType === 'fade' ? Fading : Sliding;
  return (
    <FullWindowOverlay>
      <View
        testID={props.testID}
        onAccessibilityEscape={onRequestClose}
        style={[StyleSheet.absoluteFill, isCard && styles.belowStatusBar]}
      >
        {veil && <Fading progress={progress} colour={veil} />}
        <Moving progress={progress}>{props.children}</Moving>
      </View>
    </FullWindowOverlay>
  );
}

/** From 0 to 1 while the window comes in, and back while it goes. */
function useProgress({
  visible,
  animationType,
  onDismiss,
}: Pick<WindowProps, 'visible' | 'animationType' | 'onDismiss'>) {
  const [progress] = useState(() => new Animated.Value(animationType === 'none' ? 1 : 0));

  const reportDismissed = useEffectEvent(onDismiss);
  useEffect(() => {
    if (animationType === 'none') return;
    const animation = Animated.timing(progress, { toValue: visible ? 1 : 0, duration: 250, useNativeDriver: true });
    animation.start(({ finished }) => finished && !visible && reportDismissed());
    return () => animation.stop();
  }, [visible, animationType, progress]);

  return progress;
}

interface MovingProps {
  progress: Animated.Value;
  colour?: string;
  children?: ReactNode;
}

const Fading = ({ progress, colour, children }: MovingProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress, backgroundColor: colour }]}>
    {children}
  </Animated.View>
);

function Sliding({ progress, children }: MovingProps) {
  const { height } = useWindowDimensions();
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}

/** On iOS a modally presented screen hides the root's views: this lifts its children over it. Touches pass beside them. */
export function OverModalScreens({ isModal, children }: { isModal: boolean; children: ReactNode }) {
  if (Platform.OS !== 'ios') return children;
  // Spread, because the library's types for the browser lack the prop.
  const props = { unstable_accessibilityContainerViewIsModal: isModal };
  return <FullWindowOverlay {...props}>{children}</FullWindowOverlay>;
}

/** While inert, its content is out of reach for the keyboard and the screen reader. What covers it takes the touches. */
export function InertView({ isInert, ...view }: InertViewProps) {
  useEffect(() => {
    if (isInert) Keyboard.dismiss();
  }, [isInert]);
  return (
    <View
      {...view}
      // Flattened, the view would be created when it turns inert, and all screens in it mounted anew.
      collapsable={false}
      accessibilityElementsHidden={isInert}
      importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
    />
  );
}

/** Where the screen was touched. */
export const touchedPoint = ({ nativeEvent }: GestureResponderEvent) => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
});

const styles = StyleSheet.create({
  belowStatusBar: { top: initialWindowMetrics?.insets.top ?? 0 },
});
