/*
 * Builds the tiles shared by the credits and help pages. ClaimTiles picks its tiles and their
 * destinations from two feature flags, HelpCenterTile draws one pressable tile, and TileRow places
 * them side by side. The pages can add rows of their own from the same two parts.
 */
import { safeNavigate, useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MissingDeliveryPicture, RequestCreditPicture } from '../../../icons/creditPictures';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';

export function ClaimTiles() {
  // This flag adds or removes a whole tile, so the row holds one tile or two; the credit tile is
  // there in both cases.
  const takesMissingDeliveries = useStoreState(selectUserFeatureFlag(FeatureFlagKey.DeliveryNotReceived));
  // The title and the destination both follow this flag and must change together, or the tile
  // would promise a return and open the screen for credit alone.
  const hasReturns = useStoreState(selectUserFeatureFlag(FeatureFlagKey.ReturnCollections));
  return (
    <TileRow>
      {!!takesMissingDeliveries && (
        <HelpCenterTile
          title="I Didn’t Receive My Delivery"
          image={<MissingDeliveryPicture />}
          onPress={() => safeNavigate('kad-module-rushko-DeliveryNotReceivedChooseOrder')}
        />
      )}
      <HelpCenterTile
        title={hasReturns ? 'Request Credit or Return' : 'Request Credit'}
        image={<RequestCreditPicture />}
        onPress={() =>
          safeNavigate(hasReturns ? 'kad-module-rushko-ReturnChooseOrder' : 'kad-module-rushko-RequestClaimChooseOrder')
        }
      />
    </TileRow>
  );
}

export const TileRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

interface HelpCenterTileProps {
  title: string;
  image: ReactNode;
  onPress: () => void;
  testID?: string;
}

/**
 * The title doubles as the accessibility label, so the picture needs no description of its own.
 */
export function HelpCenterTile({ title, image, onPress, testID }: HelpCenterTileProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={testID}
      onPress={onPress}
      style={styles.tile}
    >
      {image}
      <CustomText value={title} style={styles.title} />
    </TouchableOpacity>
  );
}

/**
 * Two tiles of 48% leave 4% of the width between them, a third would wrap to the next line, and a
 * lone tile stays at the start of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: theme.padding },
  tile: {
    width: '48%',
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 32,
    backgroundColor: theme.colors.white,
    boxShadow: '0 2px 12px rgba(22, 28, 35, 0.12)',
  },
  title: {
    maxWidth: 120,
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 14,
    lineHeight: 18,
    color: theme.colors.charcoalbase,
    textAlign: 'center',
  },
});
