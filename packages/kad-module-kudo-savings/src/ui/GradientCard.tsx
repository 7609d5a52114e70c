/*
 * Draws a card with a gradient as its border by nesting layers: the outer gradient shows only in
 * its own padding, a white body covers the rest, and the fill gradient lies on that body and holds
 * the children.
 */
import { LinearGradient, type LinearGradientProps } from 'kad-platform/linear-gradient';
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Gradient = Pick<LinearGradientProps, 'colors' | 'locations' | 'start' | 'end'>;

interface GradientCardProps {
  border: Gradient;
  borderWidth: number;
  /** Laid over white, so it may be translucent. */
  fill: Gradient;
  /**
   * The outer corner; the body's is smaller by `borderWidth`, so that both curves run parallel. A
   * radius of 16 with a border of 2 gives 14 inside. Keep it at least as large as the border, or
   * the inner radius turns negative.
   */
  radius: number;
  hasShadow?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

export function GradientCard(props: GradientCardProps) {
  const { border, borderWidth, fill, radius, hasShadow, contentStyle, testID, children } = props;
  return (
    <View style={[{ borderRadius: radius }, hasShadow && styles.shadow]} testID={testID}>
      <LinearGradient {...border} style={{ padding: borderWidth, borderRadius: radius }}>
        <View style={[styles.body, { borderRadius: radius - borderWidth }]}>
          <LinearGradient {...fill} style={contentStyle}>
            {children}
          </LinearGradient>
        </View>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  shadow: { boxShadow: '0 8px 24px rgba(33, 43, 54, 0.1)' },
  body: { overflow: 'hidden', backgroundColor: theme.colors.white },
});
