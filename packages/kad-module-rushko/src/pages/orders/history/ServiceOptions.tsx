import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import type { serviceOptionId } from '../../../serviceOptions';
import { lookOf } from '../../../shop/slots/serviceOptionConfig';

const { colors } = theme;

const STATUS_COLORS = new Map([
  ['failed', colors.errorBase],
  ['cancelled', colors.greyLightest],
]);

interface ServiceOptionsProps {
  orderServiceOptionId?: serviceOptionId;
  /** A status code, or the status as the customer reads it. */
  status?: string;
  isSearchResult?: boolean;
}

/** The way of delivery in a pill, coloured by what became of the order. */
export function ServiceOptions({ orderServiceOptionId, status, isSearchResult }: ServiceOptionsProps) {
  const { icon: Icon, color: baseColor } = lookOf(orderServiceOptionId);
  const usualColor = isSearchResult && status === 'delivered' ? colors.brindleTeal : baseColor;
  const color = STATUS_COLORS.get(status?.toLowerCase() ?? '') ?? usualColor;
  return (
    <View style={[styles.pill, { borderColor: color }]}>
      <Icon size={isSearchResult ? 20 : 25} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { paddingVertical: 2, paddingHorizontal: 8, borderWidth: 1.5, borderRadius: 16 },
});
