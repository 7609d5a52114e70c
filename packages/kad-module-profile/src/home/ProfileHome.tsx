/*
 * Lays out the profile page: a fixed greeting and shortcuts on top, a scrolling list of links in
 * the middle, and a fixed footer with logout and the app version. Sections, loose links, flags and
 * user data are read from the store. Sections go through Accordion, which applies the flags and
 * may render nothing, while loose links are only ranked before NavItems draws them. Ending the
 * session is left to the onLogout callback.
 */
import { useIsFocused } from '@react-navigation/native';
import { generateTestId, trackAnalyticsEvent, useStoreState } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { LogoutIcon } from '../icons/account';
import { Accordion, NavItems } from './Accordion';
import { Header } from './Header';
import { inRankOrder } from './linkRules';
import { ProfileHeaderButtons } from './ProfileHeaderButtons';

const { colors } = theme;

export function ProfileHome({ onLogout }: { onLogout: () => void }) {
  const sections = useStoreState(({ links }) => links.profileAccordionItemsWithChildren);
  // These do not get the feature flags, so a flag set on a loose link neither hides nor renames it
  // here.
  const looseLinks = useStoreState(({ links }) => links.profileNavLinksNotInAnAccordion);
  const featureFlags = useStoreState(({ auth }) => auth.userProfile.featureFlags);
  const uid = useStoreState(({ auth }) => auth.uid);
  const version = useStoreState(({ appInfo }) => appInfo.version);
  // The status bar style is mounted only while this screen has focus. A screen can stay mounted
  // after the customer moves on, and its light text would otherwise carry over to the next screen.
  const isFocused = useIsFocused();

  // The event is tracked before onLogout starts, with the uid from the current render, so it names
  // the customer who is leaving.
  const logOut = () => {
    trackAnalyticsEvent('logout', { uuid: uid });
    onLogout();
  };

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <Header />
      <ProfileHeaderButtons />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.links}>
        {sections.map(({ title, iconComponent, children }) => (
          <Accordion
            key={title}
            title={title}
            iconComponent={iconComponent}
            navItems={children}
            featureFlags={featureFlags}
          />
        ))}
        <NavItems navItems={inRankOrder(looseLinks)} />
      </ScrollView>
      <View style={styles.footer}>
        <Button
          title="Log Out"
          Icon={<LogoutIcon />}
          onPress={logOut}
          testID={generateTestId('logout-btn')}
          width={100}
          height={32}
          fontSize={12}
          borderRadius={10}
          buttonColor={colors.skyBase}
          titleColor={colors.charcoalDark}
          fontFamily={Fonts.OpenSansSemiBold600}
        />
        <AppVersion version={`Ver. ${version}`} />
      </View>
    </View>
  );
}

/**
 * Takes the finished text, prefix included, and adds only the pill around it.
 */
function AppVersion({ version }: { version: string }) {
  return (
    <View style={styles.version}>
      <CustomText
        value={version}
        fontSize={12}
        fontFamily={Fonts.OpenSansSemiBold600}
        fontColor={colors.brindleDarker}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.skyLighter },
  links: { paddingTop: 4, paddingHorizontal: 10 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 4,
    borderTopColor: colors.skyLight,
    backgroundColor: colors.white,
  },
  version: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: 15, backgroundColor: colors.brindleLight },
});
