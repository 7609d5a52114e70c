import { CustomText, dismissingByDrag, Fonts, theme } from 'kad-ui-library';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CurvedPageContentContainer } from '../../ui/CurvedPageContentContainer';
import { HeaderWithHeading } from '../../ui/HeaderWithHeading';
import { ScreenContainer } from '../../ui/ScreenContainer';

const { colors } = theme;

type Body = Pick<
  ComponentProps<typeof CurvedPageContentContainer>,
  'children' | 'backgroundColour' | 'isNotScrollView' | 'scrollViewRef' | 'automaticallyAdjustKeyboardInsets'
>;
type Header = Pick<
  ComponentProps<typeof HeaderWithHeading>,
  'heading' | 'rightIcon' | 'rightIconLabel' | 'onRightIconPressed'
>;

/** The frame of the screens on the way to an address. During the first start-up they have no header. */
export function AddressPage(props: Body & Header & { isOnboarding?: boolean }) {
  const { isOnboarding, children, backgroundColour = colors.white, isNotScrollView, scrollViewRef, ...header } = props;
  const Page = isOnboarding ? PlainPage : CurvedPageContentContainer;
  return (
    <ScreenContainer
      backgroundColour={colors.charcoalbase}
      bottomColour={colors.white}
      topColour={isOnboarding ? backgroundColour : colors.charcoalbase}
      renderHeaderComponent={() => !isOnboarding && <HeaderWithHeading {...header} />}
    >
      <Page {...{ backgroundColour, isNotScrollView, scrollViewRef }} automaticallyAdjustKeyboardInsets>
        {children}
      </Page>
    </ScreenContainer>
  );
}

/** Unlike `PageContentContainer`, it lets a map reach the top edge and is not pulled to refresh. */
function PlainPage({
  children,
  backgroundColour: backgroundColor,
  isNotScrollView,
  scrollViewRef,
  ...scrolling
}: Body) {
  if (isNotScrollView) return <View style={[styles.fill, { backgroundColor }]}>{children}</View>;
  return (
    <ScrollView
      {...scrolling}
      ref={scrollViewRef}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissingByDrag}
      style={{ backgroundColor }}
      contentContainerStyle={styles.grow}
    >
      {children}
    </ScrollView>
  );
}

export function AddressTitle({ value, fontSize = 24 }: { value: string; fontSize?: number }) {
  return (
    <CustomText
      value={value}
      accessibilityRole="header"
      headingLevel={1}
      fontFamily={Fonts.OpenSansExtraBold800}
      fontSize={fontSize}
      lineHeight={fontSize + 6}
      fontColor={colors.charcoalbase}
      textAlign="center"
      textTransform="uppercase"
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
});
