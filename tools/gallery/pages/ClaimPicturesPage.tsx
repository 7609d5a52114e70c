/*
 * Draws pictures and icons of kad-module-rushko in two groups, without state or handlers. They are
 * imported by path from the package's source folder, so moving one of those files breaks this
 * page. SearchPicture appears twice at the same size, so that both values of isSixtyMinute can be
 * compared side by side.
 */
import { StyleSheet, View } from 'react-native';
import { BikerThumbsUp, BikerWaving } from '../../../packages/kad-module-rushko/src/icons/bikers';
import { CreditsIcon, PendingCreditsIcon } from '../../../packages/kad-module-rushko/src/icons/creditPageIcons';
import {
  MissingDeliveryPicture,
  RequestCreditPicture,
  SearchPicture,
  TalkToUsPicture,
} from '../../../packages/kad-module-rushko/src/icons/creditPictures';
import { HelpPicture } from '../../../packages/kad-module-rushko/src/icons/deliveredPictures';
import {
  BackupSelectionHeader,
  EncircledArrow,
  ReturnBox,
} from '../../../packages/kad-module-rushko/src/icons/returnPictures';
import { Group } from '../Group';

export function ClaimPicturesPage() {
  return (
    <>
      <Group title="Tiles and icons">
        <View style={styles.row}>
          <MissingDeliveryPicture />
          <RequestCreditPicture />
          <HelpPicture />
          <TalkToUsPicture />
          <CreditsIcon />
          <PendingCreditsIcon />
        </View>
      </Group>
      <Group title="Scenes">
        <View style={styles.row}>
          <SearchPicture size={160} isSixtyMinute />
          <SearchPicture size={160} isSixtyMinute={false} />
          <BikerWaving width={160} height={160} />
          <BikerThumbsUp width={160} height={160} />
          <ReturnBox size={158} />
          <EncircledArrow size={90} />
        </View>
        <BackupSelectionHeader />
      </Group>
    </>
  );
}

/**
 * Pictures in one row differ in size, 158 beside 90 for example, so they are centred on a common
 * line and wrap when the width runs out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
});
