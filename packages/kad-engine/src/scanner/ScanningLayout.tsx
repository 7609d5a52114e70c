/*
 * Draws the controls and the dimming over the camera's picture as three stacked bands: title and
 * buttons, the row with the clear frame, and the instruction with the button for typing. It holds
 * no state: the torch, closing and typing all go through the caller's callbacks. The bands and the
 * frame's corners share one translucent colour and must meet exactly, since a gap or an overlap
 * would show. Without a camera the frame carries an explanation instead, and typing stays
 * possible.
 */
import { Button, CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { Drawing, Line, Shape } from 'kad-ui-library/artwork';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { generateTestId } from '../core/testIds';
import { FlashLightIcon, RoundCloseIcon } from '../icons/scannerIcons';

interface ScanningLayoutProps {
  /** There is none, or the customer does not allow its use. */
  hasNoCamera: boolean;
  /**
   * Left out without a camera, but also while the permission has no answer yet. So a false
   * hasNoCamera does not promise a torch.
   */
  torch?: { isOn: boolean; toggle: () => void };
  onClose: () => void;
  onType: () => void;
}

/** What lies over the camera's picture: everything but the frame is dimmed. */
export function ScanningLayout({ hasNoCamera, torch, onClose, onType }: ScanningLayoutProps) {
  // The gaps are shares of the window's height: at 844 points, space(0.1) gives 84 and space(0.05)
  // gives 42. They follow a rotation or resize, as the hook renders anew.
  const { height } = useWindowDimensions();
  // Read from the context itself, which is null without a provider; the inset then counts as 0.
  // The top padding is at least 30: an inset of 47 gives 47, one of 0 gives 30.
  const notch = useContext(SafeAreaInsetsContext)?.top ?? 0;
  // Whole points: a gap between two dimmed views would show as a line.
  const space = (share: number) => ({ height: Math.round(share * height) });

  // An empty view stands in for a missing torch, because the row spreads its children apart and a
  // lone close button would move to the left.
  return (
    <View style={styles.layout}>
      <View style={[styles.dimmed, { paddingTop: Math.max(30, notch) }]}>
        <View style={styles.buttons}>
          {torch ? (
            <IconButton label="Torch" isOn={torch.isOn} onPress={torch.toggle} testID={generateTestId('flashButton')}>
              <FlashLightIcon />
            </IconButton>
          ) : (
            <View />
          )}
          <IconButton label="Close barcode scanner" onPress={onClose}>
            <RoundCloseIcon />
          </IconButton>
        </View>
        <View style={space(0.1)} />
        <CustomText
          value="Barcode Scanner"
          accessibilityRole="header"
          headingLevel={1}
          fontSize={28}
          lineHeight={28}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={theme.colors.white}
          textTransform="uppercase"
        />
        <View style={space(0.05)} />
      </View>
      <View style={styles.frameRow}>
        <View style={styles.dimmedSide} />
        <View>
          <Frame />
          {hasNoCamera && (
            <View style={styles.insideFrame}>
              <CustomText
                value="Your camera can't be used here. You can type the barcode instead."
                fontSize={16}
                lineHeight={24}
                fontColor={theme.colors.white}
                textAlign="center"
              />
            </View>
          )}
        </View>
        <View style={styles.dimmedSide} />
      </View>
      <View style={[styles.dimmed, styles.foot]}>
        <View style={space(0.02)} />
        {!hasNoCamera && (
          <CustomText
            value="Make sure the code fits inside the frame."
            fontSize={18}
            lineHeight={28}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={theme.colors.white}
            textAlign="center"
            style={styles.instruction}
          />
        )}
        <View style={space(0.04)} />
        <Button
          title="Enter Barcode Manually"
          onPress={onType}
          width={245}
          height={56}
          borderRadius={15}
          buttonColor={theme.colors.white}
          titleColor={theme.colors.charcoalDark}
          fontSize={16}
          fontFamily={Fonts.OpenSansBold700}
        />
      </View>
    </View>
  );
}

interface IconButtonProps {
  label: string;
  /**
   * Whether it is given matters, not just its value: false still makes a switch that is off, while
   * undefined makes a plain button.
   */
  isOn?: boolean;
  onPress: () => void;
  testID?: string;
  children: ReactNode;
}

/**
 * Icons carry no text, so the label is what a screen reader announces and what tests can look for.
 */
const IconButton = ({ label, isOn, onPress, testID, children }: IconButtonProps) => (
  <TouchableOpacity
    accessibilityRole={isOn === undefined ? 'button' : 'switch'}
    accessibilityLabel={label}
    aria-checked={isOn}
    onPress={onPress}
    testID={testID}
  >
    <TouchRoom />
    {children}
  </TouchableOpacity>
);

/** Clear, with dimmed corners outside its round ones, and a white angle in each. */
const Frame = () => (
  <Drawing width={256} height={160} viewBox="0 0 256 160">
    <Shape d={`M0 0H256V160H0Z${ROUNDED}`} fill={DIMMED} />
    <Line
      d="M2 34V17A15 15 0 0 1 17 2H34M222 2H239A15 15 0 0 1 254 17V34M254 126V143A15 15 0 0 1 239 158H222M34 158H17A15 15 0 0 1 2 143V126"
      stroke="white"
      strokeWidth={4}
    />
  </Drawing>
);

/**
 * The outline runs from 2 to 254 across and from 2 to 158 down, with corners of radius 15, hence
 * 17 and 239. The white angles follow the same numbers. Their line is 4 wide, so an inset of 2
 * keeps its outer half inside the drawing; change both paths together.
 */
const ROUNDED = 'M17 2H239A15 15 0 0 1 254 17V143A15 15 0 0 1 239 158H17A15 15 0 0 1 2 143V17A15 15 0 0 1 17 2Z';
/**
 * Must stand above the styles, which read it while the module loads. Frame comes earlier but reads
 * it only when rendered.
 */
const DIMMED = 'rgba(22, 28, 35, 0.7)';

/**
 * The row's height of 160 equals that of the drawing, so the bands above and below touch the
 * frame. Its sides share the width left beside the 256 of the frame: 67 each in a window of 390.
 * The foot takes the remaining height, which carries the dimming down to the bottom edge.
 */
const styles = StyleSheet.create({
  layout: { flex: 1 },
  dimmed: { alignItems: 'center', backgroundColor: DIMMED },
  dimmedSide: { flex: 1, backgroundColor: DIMMED },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  frameRow: { flexDirection: 'row', height: 160 },
  insideFrame: { position: 'absolute', inset: 0, justifyContent: 'center', padding: 24 },
  foot: { flex: 1 },
  instruction: { marginHorizontal: 50 },
});
