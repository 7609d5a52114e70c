import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';

interface CardLinkProps {
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * For browsers, the link of a card that holds buttons: a link around them would be named after them, too. It covers the
 * card's picture, and leaves the presses to the card.
 */
export function CardLink({ label, style }: CardLinkProps) {
  return <View role="link" tabIndex={0} aria-label={label} style={[styles.link, style]} />;
}

const styles = StyleSheet.create({ link: { position: 'absolute', inset: 2, borderRadius: theme.borderRadius - 4 } });
