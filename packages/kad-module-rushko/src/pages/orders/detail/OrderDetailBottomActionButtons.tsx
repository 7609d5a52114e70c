/*
 * Offers an invoice and a credit note at the foot of the page, depending on the permissions of the
 * orders in the group. Each button opens its own modal, and one shared state says which of them is
 * open. Nothing is drawn, not even the bar, when no order permits either document.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { Button, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RequestCreditNoteModal } from '../documents/RequestCreditNoteModal';
import { RequestInvoiceModal } from '../documents/RequestInvoiceModal';

const { colors } = theme;

const SHAPE = { width: '100%', borderRadius: 15 } as const;
const PRIMARY = { buttonColor: colors.brindleTeal, titleColor: colors.white, fontFamily: Fonts.OpenSansExtraBold800 };
const SECONDARY = { buttonColor: colors.white, titleColor: colors.charcoalDark, fontFamily: Fonts.OpenSansBold700 };

/** The documents that the customer can have e-mailed. */
export function OrderDetailBottomActionButtons({ orderGroup: { id, orders } }: { orderGroup: OrderGroup }) {
  // One value for both sheets, so they cannot be open together; undefined means that both are
  // closed.
  const [sheet, setSheet] = useState<'invoice' | 'credit note'>();
  const close = () => setSheet(undefined);
  // The first order that permits an invoice is kept whole, because the invoice is requested by
  // order id. The credit note is requested by group id, so there it is enough to know that some
  // order permits it.
  const invoiced = orders?.find(({ permissions }) => permissions?.canRequestInvoice);
  const hasCreditNote = orders?.some(({ permissions }) => permissions?.canRequestCreditNote);
  if (!invoiced && !hasCreditNote) return null;

  // The credit note button steps back to the secondary look beside an invoice button and takes the
  // primary look when it stands alone.
  return (
    <View style={styles.buttons}>
      {invoiced && (
        <>
          <Button {...SHAPE} {...PRIMARY} title="Request an Invoice" onPress={() => setSheet('invoice')} />
          <RequestInvoiceModal visible={sheet === 'invoice'} orderId={invoiced.id} onClose={close} />
        </>
      )}
      {hasCreditNote && (
        <>
          <Button
            {...SHAPE}
            {...(invoiced ? SECONDARY : PRIMARY)}
            title="Request a Credit Note"
            onPress={() => setSheet('credit note')}
          />
          <RequestCreditNoteModal visible={sheet === 'credit note'} orderGroupId={id} onClose={close} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: {
    gap: 4,
    paddingHorizontal: theme.padding,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.skyBase,
    backgroundColor: colors.white,
  },
});
