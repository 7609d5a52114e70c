import type { LoyaltyCard } from 'kad-contracts/gateway';
import { ModalLayer, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { CloseManageCardModal } from '../icons/marks';
import { CARD_SIZE } from './cardArt';
import { PrintedCard } from './PrintedCard';

interface ManageCardProps {
  cards: LoyaltyCard[];
  /** No control of the list offers it. */
  onStopMyCard: (cardNumber: string) => void;
}

export function ManageCard({ cards }: ManageCardProps) {
  // The card stays chosen while the modal fades.
  const [chosen, setChosen] = useState<LoyaltyCard>();
  const [isEnlarged, setIsEnlarged] = useState(false);
  const enlarge = (card: LoyaltyCard) => {
    setChosen(card);
    setIsEnlarged(true);
  };
  return (
    <View style={styles.list}>
      {cards.map((card) => (
        <StoreCard key={card.cardNumber} card={card} onPress={() => enlarge(card)} />
      ))}
      {chosen && <ManageKSCardModal card={chosen} visible={isEnlarged} onCancelModal={() => setIsEnlarged(false)} />}
    </View>
  );
}

function StoreCard({ card, onPress }: { card: LoyaltyCard; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityHint="Enlarges the card for the till"
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.tile}
    >
      <PrintedCard card={card} layout="tile" />
    </TouchableOpacity>
  );
}

interface ManageKSCardModalProps {
  card: LoyaltyCard;
  visible: boolean;
  onCancelModal: () => void;
}

function ManageKSCardModal({ card, visible, onCancelModal }: ManageKSCardModalProps) {
  // On a small phone the card stays below the close button.
  const top = Math.max(useWindowDimensions().height - 500, 110);
  return (
    <ModalLayer
      kind="dialog"
      transparent
      visible={visible}
      onRequestClose={onCancelModal}
      aria-label="Kudo Savings card"
    >
      <View style={styles.backdrop}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={onCancelModal}
          style={styles.close}
        >
          <CloseManageCardModal />
        </TouchableOpacity>
        <View style={[styles.enlarged, { top }]}>
          <PrintedCard card={card} layout="enlarged" />
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  list: { gap: 11, padding: 16 },
  tile: { marginTop: 5 },
  backdrop: { flex: 1, alignItems: 'center', backgroundColor: theme.colors.black80 },
  close: { position: 'absolute', top: 45, right: 16 },
  enlarged: { width: CARD_SIZE.width, maxWidth: '96%' },
});
