import { ask, generateTestId } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { InfoKSCards } from '../card/cardArt';

const { colors } = theme;
const CARD_QUESTION = 'How and where can I use my card?';

interface ScreenBodyTitleProps {
  title: string;
  /** The face of the button that explains where the card can be used; without it there is no button. */
  icon?: ReactNode;
  testID?: string;
}

export function ScreenBodyTitle({ title, icon, testID }: ScreenBodyTitleProps) {
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <CustomText
          value={title}
          accessibilityRole="header"
          headingLevel={1}
          fontSize={24}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={colors.charcoalDark}
          textTransform="uppercase"
          style={styles.title}
          testID={testID && generateTestId(testID)}
        />
        {icon && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={CARD_QUESTION}
            onPress={explainCard}
            testID={generateTestId('info-button')}
          >
            <TouchRoom />
            {icon}
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.divider} />
    </View>
  );
}

function explainCard() {
  ask({
    header: (
      <View style={styles.picture}>
        <InfoKSCards />
      </View>
    ),
    title: CARD_QUESTION,
    bodyContent: (
      <CustomText
        value="You can use either Kudo Savings card at any Brindle, Tollmark or Vintry. Tap on your card to present it at the till."
        fontSize={16}
        lineHeight={20}
        textAlign="center"
        fontColor={colors.greyLight}
        style={styles.explanation}
        testID={generateTestId('per-month-txt')}
      />
    ),
    primary: ['Got it'],
  });
}

const styles = StyleSheet.create({
  block: { marginTop: 16, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginHorizontal: 10 },
  title: { flex: 1 },
  divider: { height: 1, marginTop: 16, backgroundColor: colors.skyDark },
  picture: { marginTop: 20, marginHorizontal: 16, borderRadius: 20, overflow: 'hidden' },
  explanation: { marginHorizontal: 16 },
});
