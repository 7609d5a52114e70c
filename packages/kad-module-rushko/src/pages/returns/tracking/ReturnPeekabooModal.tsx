/*
 * Loads a completed return when the modal becomes visible, shows when it was completed, and offers
 * tiles that lead to help, the returned items and the wallet. Loading and closing both send an
 * acknowledgement through the same useSendOnce sender. A spinner stands in until the return has
 * arrived, and the modal dismisses itself if there is nothing to load. The tiles dismiss the modal
 * before they navigate.
 */
import type { ReturnDetails } from 'kad-contracts/returns';
import { KadModal, safeNavigate, useSendOnce } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { acknowledgeReturnPeekabooDone } from '../../../customer/returns/api';
import { getCurrentInProgressReturn, showReturnComplete } from '../../../customer/returns/followedReturn';
import { RequestCreditPicture } from '../../../icons/creditPictures';
import { BagPicture, HelpPicture } from '../../../icons/deliveredPictures';
import { EncircledArrow, ReturnBox } from '../../../icons/returnPictures';
import { HelpCenterTile, TileRow } from '../../credits/hubs/tiles';
import { hasRefund, mapReturnWithDetailsToReturnDetailData } from '../detail/returnDetailData';
import { getReturnCollectionByReturnId } from '../submittedReturn';
import { GroupBadge } from '../ui/GroupBadge';

const { colors } = theme;

/** In a lower window the picture would push the tiles out of sight. */
const PICTURE_FROM = 640;

interface ReturnPeekabooModalProps {
  isVisible: boolean;
  returnId?: string;
  /**
   * Takes precedence over the orderGroupId of the loaded return when the acknowledgement is sent.
   */
  returnGroupId?: string;
  /**
   * Called on closing, on leaving through a tile, and by the modal itself when there is no id or
   * no return could be loaded.
   */
  onDismiss: () => void;
}

/** "RETURN COMPLETE". Tells the service that it was shown, so that it is not shown again. */
export function ReturnPeekabooModal({ isVisible, returnId, returnGroupId, onDismiss }: ReturnPeekabooModalProps) {
  const [completed, setCompleted] = useState<ReturnDetails>();

  // Without a group id no request goes out and the result is false. A successful acknowledgement
  // also starts the search for the next return to follow, and that search is not awaited.
  const { send: acknowledge } = useSendOnce(async (_attempt, groupId?: string) => {
    const isAcknowledged = !!groupId && (await acknowledgeReturnPeekabooDone(groupId));
    // While this return was due, no other was followed.
    if (isAcknowledged) getCurrentInProgressReturn();
    return isAcknowledged;
  });

  // As an effect event this reads the latest returnGroupId and onDismiss without making them
  // dependencies, so a new onDismiss function from the parent does not load the return again.
  const load = useEffectEvent(async (id?: string) => {
    if (!id) return onDismiss();
    // A failed load dismisses this modal, so the callback goes through showReturnComplete with the
    // same ids instead of filling the state here.
    const loaded = (await getReturnCollectionByReturnId(id, () => showReturnComplete(id, returnGroupId)))?.return;
    if (!loaded) return onDismiss();
    setCompleted(loaded);
    acknowledge(returnGroupId ?? loaded.orderGroupId);
  });
  // Nothing is loaded while the modal is hidden. Turning visible, or getting another id while
  // visible, starts a load.
  useEffect(() => {
    if (isVisible) load(returnId);
  }, [isVisible, returnId]);

  // Dismissal comes first, so closing does not wait for the service. If the customer closes during
  // the load and no returnGroupId was given, the group id is still undefined and no request is
  // sent.
  function close() {
    onDismiss();
    acknowledge(returnGroupId ?? completed?.orderGroupId);
  }

  return (
    <KadModal
      isModalVisible={isVisible}
      title="RETURN COMPLETE"
      fontSize={28}
      displayDivider
      isModalTransparent
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
      keyboardVerticalOffset={0}
      setIsModalShown={close}
      handleCloseButton={close}
    >
      {completed ? (
        <>
          <CompletedReturn completed={completed} onLeave={onDismiss} />
          <View style={styles.footer}>
            <Button variant="primary" title="Done" onPress={close} />
          </View>
        </>
      ) : (
        <ActivityIndicator aria-label="Loading" size="large" color={colors.brindleTeal} style={styles.waiting} />
      )}
    </KadModal>
  );
}

function CompletedReturn({ completed, onLeave }: { completed: ReturnDetails; onLeave: () => void }) {
  // A window 640 high shows the picture and one 639 high does not. The hook follows size changes,
  // so a rotation can add or remove it.
  const hasRoomForPicture = useWindowDimensions().height >= PICTURE_FROM;
  const record = mapReturnWithDetailsToReturnDetailData({ return: completed });
  // Takes the first timestamp present: completion, then collection, then creation. A return with
  // just collectedTimestamp and createdOn shows the collection time.
  const time = completed.returnCompleteTimestamp ?? completed.collectedTimestamp ?? completed.createdOn;
  const clock = time ? new Date(time).toLocaleTimeString([], { hour: 'numeric', minute: '2-digit' }) : '';
  // Wraps a navigation step into a press handler that first dismisses the modal, so that it does
  // not stay over the screen being opened. It calls the plain onDismiss rather than close, because
  // the acknowledgement was already requested when the return loaded.
  const leaving = (go: () => void) => () => {
    onLeave();
    go();
  };
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.row}>
        <GroupBadge name="Return" />
        <CustomText value={`Completed at ${clock}`} style={styles.time} />
      </View>
      {hasRoomForPicture && (
        <View style={styles.picture}>
          <View>
            <ReturnBox size={158} />
            <View style={styles.arrow}>
              <EncircledArrow size={90} />
            </View>
          </View>
        </View>
      )}
      <TileRow>
        <HelpCenterTile
          title="Help with my return"
          testID="return-peekaboo-help-button"
          image={<HelpPicture />}
          onPress={leaving(() => safeNavigate('kad-module-rushko-HelpMe'))}
        />
        <HelpCenterTile
          title="View my return items"
          testID="return-peekaboo-items-button"
          image={<BagPicture isSixtyMinute />}
          onPress={leaving(() =>
            safeNavigate('kad-module-rushko-ViewReturnItems', { returnItems: record.returnItems }),
          )}
        />
        {hasRefund(record) && (
          <HelpCenterTile
            title="View my wallet"
            testID="return-peekaboo-wallet-button"
            image={<RequestCreditPicture />}
            onPress={leaving(() => safeNavigate('kad-module-rushko-WalletBalance'))}
          />
        )}
      </TileRow>
    </ScrollView>
  );
}

/**
 * The arrow is placed against the view around the box and reaches 36 points past its right edge.
 */
const styles = StyleSheet.create({
  waiting: { minHeight: 300 },
  content: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  time: { flexShrink: 1, fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.charcoalbase },
  picture: { alignItems: 'center', padding: 8, borderRadius: 24, backgroundColor: colors.brindleLight },
  arrow: { position: 'absolute', right: -36, bottom: 0 },
  footer: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
});
