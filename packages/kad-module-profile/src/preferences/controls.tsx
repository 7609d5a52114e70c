/*
 * Provides the two building blocks of the preferences form: a section with a heading, an optional
 * switch and collapsible content, and a row with a round tick. Neither keeps state: isActive comes
 * in from the parent, a tap only calls onToggle, and the picture changes once new props arrive.
 * The section passes the new value to its handler, whereas the tick passes nothing and leaves the
 * caller to work out the opposite.
 */
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, Switch, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { EmptySwitchIcon, SwitchTickWhite } from '../icons/preferences';

const { colors } = theme;

interface CommunicationPreferenceToggleProps {
  title: string;
  description: string;
  icon: ReactNode;
  /** The children show while it is on. */
  isActive: boolean;
  /** Without it the section has no switch. */
  onToggle?: (isActive: boolean) => void;
  children: ReactNode;
}

/**
 * The children are unmounted, not just hidden, while the section is off, so state that must
 * survive belongs in the parent. With no onToggle the parent's isActive alone decides: Order
 * Updates passes a constant true and stays open.
 */
export function CommunicationPreferenceToggle(props: CommunicationPreferenceToggleProps) {
  const { title, description, icon, isActive, onToggle, children } = props;
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        {icon}
        <CustomText
          value={title}
          accessibilityRole="header"
          fontSize={16}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalDark}
          style={styles.title}
        />
        {onToggle && (
          <Switch
            isOn={isActive}
            onSwitchChange={onToggle}
            accessibilityLabel={title}
            testID={generateTestId('switch-button')}
          />
        )}
      </View>
      <CustomText value={description} fontSize={14} fontColor={colors.greyLighter} style={styles.description} />
      {isActive && children}
    </View>
  );
}

interface CommsPreferenceTickProps {
  title: string;
  isActive: boolean;
  onToggle: () => void;
  /**
   * Blocks the tap and fades the row, but the tick still shows what isActive says.
   */
  disabled?: boolean;
  /**
   * The marketing channels pass none, so they share the fallback id.
   */
  testID?: string;
}

/**
 * Role, label and checked state sit on the touchable that wraps both circle and text, so assistive
 * technology meets one checkbox and the whole row reacts to a tap.
 */
export function CommsPreferenceTick({ title, isActive, onToggle, disabled, testID }: CommsPreferenceTickProps) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      aria-checked={isActive}
      testID={generateTestId(testID ?? 'communication-preference-tick')}
      disabled={disabled}
      onPress={onToggle}
    >
      <View style={[styles.tick, disabled && styles.disabled]}>
        <View style={[styles.circle, isActive && styles.ticked]}>
          {isActive ? <SwitchTickWhite /> : <EmptySwitchIcon width={24} />}
        </View>
        <CustomText value={title} fontSize={14} fontColor={colors.charcoalDark} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The circle is round because its radius of 12 is half its side of 24; ticked only adds the fill,
 * so the row does not shift when it changes.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  title: { flex: 1 },
  description: { marginTop: 4, marginBottom: 8 },
  tick: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 48 },
  disabled: { opacity: 0.5 },
  circle: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  ticked: { backgroundColor: colors.brindleTeal },
});
