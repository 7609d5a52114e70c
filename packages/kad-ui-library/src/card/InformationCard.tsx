import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchRoom } from '../accessibility/TouchRoom';
import { Fonts } from '../fonts';
import { Spacer } from '../Spacer';
import { Touchable } from '../Touchable';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { ProfileAvatar, type ProfileAvatarProps } from './ProfileAvatar';

const { colors } = theme;

interface InformationItem {
  title?: string;
  body?: string;
  customElement?: ReactNode;
  isFullRow?: boolean;
  justifyContent?: 'flex-start' | 'center' | 'flex-end' | 'space-between';
}

interface EditButtonProps {
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  title?: string;
  icon?: ReactNode;
  color?: string;
  backgroundColor?: string;
}

interface HeaderProps {
  title?: string;
  subtitle?: string;
  customSubtitleComponent?: ReactNode;
  profileAvatar?: ProfileAvatarProps;
  buttonConfig?: EditButtonProps;
}

export interface InformationCardProps extends HeaderProps {
  hasBorder?: boolean;
  sections?: { items?: InformationItem[]; hasBottomDivider?: boolean }[];
  children?: ReactNode;
}

export function InformationCard({ hasBorder = false, sections = [], children, ...header }: InformationCardProps) {
  return (
    <View style={[styles.card, hasBorder && styles.bordered]}>
      <InformationCardHeader {...header} />
      <View style={[styles.divider, { marginTop: 0 }]} />
      {sections.map(({ items = [], hasBottomDivider }, place) => (
        <Fragment key={place}>
          <InformationCardSection items={items} />
          {hasBottomDivider && <View style={[styles.divider, { marginTop: 16 }]} />}
          {!hasBottomDivider && place < sections.length - 1 && <Spacer marginTop={16} />}
        </Fragment>
      ))}
      {children}
    </View>
  );
}

function InformationCardHeader({ title, subtitle, customSubtitleComponent, profileAvatar, buttonConfig }: HeaderProps) {
  return (
    <View style={styles.header}>
      <ProfileAvatar {...profileAvatar} />
      <Spacer marginRight={theme.margin} />
      <View style={styles.headerTexts}>
        <CustomText
          value={title}
          fontSize={16}
          lineHeight={20}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalbase}
        />
        {subtitle ? <CustomText value={subtitle} fontSize={14} lineHeight={18} fontColor={colors.greyLighter} /> : null}
        {customSubtitleComponent}
      </View>
      {buttonConfig && <InformationCardEditButton {...buttonConfig} />}
    </View>
  );
}

function InformationCardEditButton({
  onPress,
  accessibilityLabel,
  testID,
  title,
  icon,
  color = colors.curavoTeal,
  backgroundColor = colors.curavoTealTint,
}: EditButtonProps) {
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel || title || 'Edit'}
      testID={testID}
      onPress={onPress}
      style={[styles.editButton, { backgroundColor }]}
    >
      <TouchRoom />
      {icon}
      {title ? <CustomText value="Edit" fontSize={11} fontFamily={Fonts.OpenSansBold700} fontColor={color} /> : null}
    </Touchable>
  );
}

function InformationCardSection({ items }: { items: InformationItem[] }) {
  return (
    <View style={styles.section}>
      {items.map(({ title, body, customElement, isFullRow, justifyContent = 'flex-start' }, place) => (
        <View key={place} style={{ width: isFullRow ? '100%' : '48%', justifyContent }}>
          {title ? (
            <CustomText
              value={title}
              fontSize={12}
              lineHeight={20}
              fontFamily={Fonts.OpenSansSemiBold600}
              fontColor={colors.greyLighter}
            />
          ) : null}
          {body ? <CustomText value={body} fontSize={14} lineHeight={18} fontColor={colors.charcoalbase} /> : null}
          {customElement}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 15, backgroundColor: colors.white },
  bordered: { borderWidth: 1, borderColor: colors.greyLightest },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  headerTexts: { flex: 1, minWidth: 0 },
  editButton: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginLeft: 8,
    padding: 12,
    borderRadius: 12,
  },
  divider: { height: 1, marginBottom: 16, backgroundColor: colors.skyLight },
  section: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
});
