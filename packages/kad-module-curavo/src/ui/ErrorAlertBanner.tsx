/*
 * Dresses the shared banner card as an error: light error ground, warning icon and small dark
 * text. The caller supplies the words and, if the banner leads somewhere, a press handler.
 */
import { BannerCard, Fonts, theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';
import { ExclamationWarningIcon } from '../icons/ExclamationWarningIcon';

const { colors } = theme;

interface ErrorAlertBannerProps {
  primaryText: string;
  secondaryText?: string;
  /**
   * Its presence also brings the chevron, so a banner without a handler does not look pressable.
   */
  onPress?: () => void;
  testID?: string;
}

/**
 * `texts` is spread first, so the fixed look below wins over it.
 */
export function ErrorAlertBanner({ onPress, testID = 'error-alert-banner', ...texts }: ErrorAlertBannerProps) {
  return (
    <BannerCard
      {...texts}
      testID={testID}
      backgroundColor={colors.errorLight}
      leftSlot={<ExclamationWarningIcon />}
      primaryTextStyle={styles.primaryText}
      secondaryTextStyle={styles.secondaryText}
      showChevron={Boolean(onPress)}
      chevronColor={colors.charcoalbase}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  primaryText: { fontFamily: Fonts.OpenSansBold700, fontSize: 12, lineHeight: 20, color: colors.charcoalbase },
  secondaryText: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, lineHeight: 14, color: colors.greyLight },
});
