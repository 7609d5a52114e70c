/*
 * Offers the ways to get help as tiles: the shared claim tiles first, then general support and
 * contact, each opening its screen through safeNavigate.
 */
import { safeNavigate } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { ScrollView, StyleSheet } from 'react-native';
import { TalkToUsPicture } from '../../../icons/creditPictures';
import { HelpPicture } from '../../../icons/deliveredPictures';
import { CreditsPage } from '../ui/CreditsPage';
import { ClaimTiles, HelpCenterTile, TileRow } from './tiles';

/**
 * ClaimTiles brings a row of its own, so the support tiles need a second TileRow. The gap between
 * the two equals the rowGap inside a row, which keeps the spacing even if tiles wrap.
 */
export function HelpMe() {
  return (
    <CreditsPage heading="MY PROFILE" title="how can we help?" titleLabel="How can we help?" titleSize={28}>
      <ScrollView contentContainerStyle={styles.tiles}>
        <ClaimTiles />
        <TileRow>
          <HelpCenterTile
            title="Help & Support"
            image={<HelpPicture />}
            onPress={() => safeNavigate('module-profile-HelpAndSupport')}
          />
          <HelpCenterTile
            title="Talk to Us"
            image={<TalkToUsPicture />}
            onPress={() => safeNavigate('module-profile-TalkToUs')}
          />
        </TileRow>
      </ScrollView>
    </CreditsPage>
  );
}

const styles = StyleSheet.create({
  tiles: { gap: theme.padding, padding: theme.padding },
});
