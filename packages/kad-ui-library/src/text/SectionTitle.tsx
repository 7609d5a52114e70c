import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TouchRoom } from '../accessibility/TouchRoom';
import { Fonts } from '../fonts';
import { Switch, type SwitchProps } from '../input/Switch';
import { theme } from '../theme';
import { CustomText } from './CustomText';

const { colors } = theme;

const headings = {
  small: { fontSize: 14, fontFamily: Fonts.OpenSansSemiBold600 },
  medium: { fontSize: 16, fontFamily: Fonts.OpenSansBold700 },
  large: { fontSize: 18, fontFamily: Fonts.OpenSansBold700 },
};

export interface SectionTitleProps {
  title?: string;
  subtitle?: string;
  titleSize?: keyof typeof headings;
  rightComponent?: ReactNode;
}

export function SectionTitle({ title, subtitle, titleSize = 'medium', rightComponent }: SectionTitleProps) {
  return (
    <View style={styles.row}>
      <View style={styles.titles}>
        <CustomText value={title} accessibilityRole="header" fontColor={colors.charcoalbase} {...headings[titleSize]} />
        {subtitle ? <CustomText value={subtitle} fontSize={12} fontColor={colors.greyLighter} /> : null}
      </View>
      {rightComponent}
    </View>
  );
}

export function SectionTitleWithSwitch({ switchConfig, ...title }: SectionTitleProps & { switchConfig: SwitchProps }) {
  return <SectionTitle {...title} rightComponent={<Switch {...switchConfig} />} />;
}

interface LinkConfig {
  label: string;
  onPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  fontColor?: string;
}

export function SectionTitleWithLink({ linkConfig, ...title }: SectionTitleProps & { linkConfig: LinkConfig }) {
  return <SectionTitle {...title} rightComponent={<Link {...linkConfig} />} />;
}

function Link({ label, onPress, testID, accessibilityLabel, fontColor = colors.brindleTeal }: LinkConfig) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? label}
      testID={testID}
      onPress={onPress}
    >
      <TouchRoom />
      <CustomText
        value={label}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={fontColor}
        textTransform="capitalize"
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  titles: { flex: 1, minWidth: 0, gap: 4 },
});
