import type { ScreenProps } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { ErrorIllustration } from '../icons/kitIcons';
import { ScreenContainer } from './ScreenContainer';

const { colors } = theme;

export function GenericErrorState({ route }: ScreenProps<'kad-module-rushko-GenericErrorState'>) {
  return (
    <ScreenContainer backgroundColour={colors.white}>
      <View style={styles.page}>
        <ErrorIllustration />
        <CustomText
          value="Something's gone wrong"
          accessibilityRole="header"
          headingLevel={1}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontSize={18}
          fontColor={colors.charcoalDark}
          textAlign="center"
          textTransform="uppercase"
        />
        <CustomText
          value="It's not you, it's us. If the problem persists, please give it 30 minutes and try again."
          fontSize={14}
          fontColor={colors.greyLight}
          textAlign="center"
          style={styles.explanation}
        />
        <View style={styles.buttons}>
          <Button
            {...buttonShape}
            title="Try again"
            buttonColor={colors.brindleTeal}
            titleColor={colors.white}
            fontFamily={Fonts.OpenSansExtraBold800}
            onPress={() => route.params?.onRetryPressed?.()}
          />
          <Button
            {...buttonShape}
            title="Close"
            buttonColor={colors.white}
            titleColor={colors.charcoalDark}
            fontFamily={Fonts.OpenSansBold700}
            onPress={() => route.params?.onClosePressed?.()}
          />
        </View>
      </View>
    </ScreenContainer>
  );
}

const buttonShape = { width: '100%', borderRadius: 15, fontSize: 14 } as const;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  explanation: { marginTop: theme.margin * 2, marginHorizontal: theme.margin },
  buttons: { alignSelf: 'stretch', gap: 16, marginTop: 16, padding: theme.padding },
});
