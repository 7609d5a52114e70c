import type { DeliveryCart } from 'kad-contracts/orders';
import { useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { selectFreeDeliveryAmount, selectHasActiveKudoSavingsPlus } from '../../customer/cart/freeDelivery';
import { FreeDeliveryIcon } from '../../icons/checkoutIcons';
import { KudoSavingsPlusBadgeImage } from '../../icons/KudoSavingsPlusBadgeImage';
import { useDelivery } from '../../store';
import { totalAfterDiscountsOf } from './basket';

const { colors } = theme;

/** `offer` is given only to members of the paid tier. `isEarned` is undefined until the plan and its amounts are known. */
export function useFreeDelivery(cart: DeliveryCart) {
  const option = cart.serviceOptionId;
  const isMember = useStoreState(selectHasActiveKudoSavingsPlus);
  const offer = useDelivery(({ app }) => app.kudoSavingsPlusBanner?.find((each) => each.serviceOptionId === option));
  const amount = useDelivery((delivery) => selectFreeDeliveryAmount(delivery, option));
  const isPlanKnown = useStoreState(({ auth }) => auth.userProfile.kudoSavingsPlus !== undefined);
  const areAmountsKnown = useDelivery(({ app }) => !!app.kudoSavingsPlusBanner);
  const isEarned = isMember && amount !== undefined && totalAfterDiscountsOf(cart) >= amount;
  return {
    offer: isMember ? offer : undefined,
    isEarned: isPlanKnown && (!isMember || areAmountsKnown) ? isEarned : undefined,
  };
}

export function KudoSavingsPlusDeliveryBanner({ cart }: { cart: DeliveryCart }) {
  const { offer, isEarned } = useFreeDelivery(cart);
  if (!offer) return null;
  return (
    <View style={[styles.banner, isEarned && styles.earned]}>
      {isEarned ? <FreeDeliveryIcon size={32} /> : <KudoSavingsPlusBadgeImage size={32} />}
      <CustomText value={isEarned ? offer.achievedOfferText : offer.missedOfferText} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    padding: 12,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.kudoSavingsLight,
  },
  earned: { backgroundColor: colors.brindleKudoSavingsPlusLlight },
  text: { flex: 1, fontSize: 16, lineHeight: 20, fontFamily: Fonts.OpenSansExtraBold800, color: colors.charcoalbase },
});
