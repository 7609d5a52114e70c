import type { MyList } from 'kad-contracts/lists';
import { ButtonVariant, generateTestId, type ScreenProps, safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { tickLine } from 'kad-ui-library/artwork';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getMyLists } from '../../../customer/lists/listActions';
import { LineIcon } from '../../../icons/LineIcon';
import { goBackOrHome } from '../../../navigation/resets';
import { ModalHeading } from '../../../ui/modals/ModalHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { AddFriendsIcon } from '../icons';
import { FriendsPicture } from '../ui/pictures';
import { countSharingPromptAnswer } from './sharingPrompt';

const { colors } = theme;

const sign = (line: string) => <LineIcon line={line} size={22} color={colors.brindleDarker} />;

const points = [
  { text: 'Invite friends to edit your list.', icon: <AddFriendsIcon color={colors.brindleDarker} /> },
  { text: 'Let them add to your list of products.', icon: sign(tickLine) },
  { text: 'Get everything you need with one basket.', icon: sign('M12 5v14M5 12h14') },
];

type Props = ScreenProps<'kad-module-rushko-ListsAreEvenBetterWithFriendsScreen'>;

export function ListsAreEvenBetterWithFriendsScreen({ navigation }: Props) {
  const goBack = () => goBackOrHome(navigation);

  /** Without a list to invite to, the customer is done for now. */
  function answer(myList?: MyList) {
    countSharingPromptAnswer();
    safeNavigate('kad-module-rushko-MyShop');
    if (myList) safeNavigate('kad-module-rushko-InviteFriendsScreen', { myList });
  }

  const { send: invite } = useSendOnce(() =>
    withLoader(() => getMyLists((lists) => answer(lists.at(-1))), { isTransparent: true }),
  );

  return (
    <ScreenContainer backgroundColour={colors.white} topColour={colors.white}>
      <ModalHeading showBackArrowButton hideCloseButton onCloseButtonPress={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <CustomText value="get social" style={styles.kicker} />
        <CustomText
          value="Lists are even better with friends!"
          accessibilityRole="header"
          headingLevel={1}
          style={styles.title}
        />
        <FriendsPicture />
        <View style={styles.points}>
          {points.map(({ text, icon }) => (
            <View key={text} style={styles.point}>
              <View style={styles.icon}>{icon}</View>
              <CustomText value={text} style={styles.text} />
            </View>
          ))}
        </View>
        <Button
          title="Invite Friends"
          variant={ButtonVariant.PrimaryAction}
          width="100%"
          testID={generateTestId('Invite-Friends-Button')}
          onPress={() => invite()}
        />
        <Button
          title="I’ll Do This Later"
          variant={ButtonVariant.SecondaryAction}
          negative
          testID={generateTestId('Ill-Do-This-Later-Button')}
          onPress={() => answer()}
        />
      </ScrollView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 8, paddingHorizontal: 24, paddingBottom: 16 },
  kicker: {
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 14,
    color: colors.brindleDark,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  title: {
    marginBottom: 16,
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 28,
    color: colors.charcoalDark,
    textAlign: 'center',
  },
  points: { flexGrow: 1, gap: 16, paddingVertical: 24 },
  point: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.brindleLight,
  },
  text: { flex: 1, fontFamily: Fonts.OpenSansSemiBold600, fontSize: 16, color: colors.charcoalbase },
});
