import { StyleSheet, View } from 'react-native';
import type { CartPair, MaybeCart } from '../../../customer/cart/rules/carts';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { BoldText } from '../../../ui/text/StyledText';
import { getPopupContent, type Shortfall } from './minimumValueText';
import { CartPill, getSlotName, Paragraph } from './popupParts';

/** The carts are read only in the second slot display. */
interface MinimumOrderValueProps extends Shortfall, CartPair {
  enableSlotDisplayV2?: boolean;
  onClose: () => void;
}

export function MinimumOrderValue(props: MinimumOrderValueProps) {
  const { sixtyMinMinimum, oneDayMinimum, sixtyMinCart, oneDayCart, enableSlotDisplayV2, onClose } = props;
  if (!enableSlotDisplayV2) {
    return (
      <GenericPopup
        visible
        {...getPopupContent(props)}
        primaryButtonText="Okay, got it"
        primaryButtonOnSelected={onClose}
        onRequestClose={onClose}
      />
    );
  }

  const slotNames = { sixtyMin: getTimeslotDisplayName(sixtyMinCart), oneDay: getTimeslotDisplayName(oneDayCart) };
  const content = getPopupContent(props, slotNames);
  const areBothBelow = sixtyMinMinimum !== undefined && oneDayMinimum !== undefined;
  const cart = sixtyMinMinimum === undefined ? oneDayCart : sixtyMinCart;
  return (
    <GenericPopup
      visible
      {...content}
      topComponent={!areBothBelow && cart && <CartPill cart={cart} />}
      popupBodyComponent={
        areBothBelow && (
          <View style={styles.body}>
            <Paragraph>{content.body}</Paragraph>
            <MinimumRow cart={sixtyMinCart} minimum={sixtyMinMinimum} />
            <MinimumRow cart={oneDayCart} minimum={oneDayMinimum} />
          </View>
        )
      }
      primaryButtonText="Got It"
      primaryButtonOnSelected={onClose}
      onRequestClose={onClose}
    />
  );
}

const getTimeslotDisplayName = (cart: MaybeCart) => getSlotName(cart?.slot) ?? 'delivery';

function MinimumRow({ cart, minimum }: { cart: MaybeCart; minimum: number }) {
  return (
    <View style={styles.row}>
      {cart && <CartPill cart={cart} />}
      <Paragraph>
        {'  Min total '}
        <BoldText>R{minimum}</BoldText>
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
