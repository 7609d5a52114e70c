import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

const { colors } = theme;

interface SectionHeaderProps {
  heading?: string;
  fontColor?: string;
  viewAll?: boolean;
  onViewAllPress?: () => void;
  /** On a card, which has margins of its own. */
  isOnCard?: boolean;
}

export function SectionHeader({ heading, fontColor, viewAll, onViewAllPress, isOnCard }: SectionHeaderProps) {
  if (!heading && !viewAll) return null;
  return (
    <View style={[styles.row, !isOnCard && styles.onPage]}>
      <View style={styles.heading}>
        {!!heading && (
          <CustomText
            value={heading}
            accessibilityRole="header"
            fontSize={16}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={fontColor || colors.charcoalbase}
            textTransform="uppercase"
          />
        )}
      </View>
      {viewAll && <ViewAllLink onPress={onViewAllPress} />}
    </View>
  );
}

export function ViewAllLink({ onPress, testID }: { onPress?: () => void; testID?: string }) {
  return (
    <TouchableOpacity accessibilityRole="button" testID={testID} onPress={onPress}>
      <TouchRoom />
      <CustomText value="View All" fontSize={14} fontFamily={Fonts.OpenSansBold700} fontColor={colors.brindleTeal} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  onPage: { paddingHorizontal: theme.margin, paddingTop: 4, paddingBottom: 12 },
  heading: { flex: 1 },
});
