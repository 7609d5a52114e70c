import type { OrderTotals } from 'kad-contracts/orders';
import type { PaymentMethod } from 'kad-contracts/payments';
import { getPaymentMethodToAutoSelect, isPaymentMethodSelected } from '../../../customer/payments/rules/methods';

type MaybeMethod = PaymentMethod | null | undefined;

export const orderFullyPaidWithCredit = (creditApplied?: number | null, totalOwing?: number | null) =>
  !!creditApplied && !!totalOwing && creditApplied >= totalOwing;

/** Wallet credit never pays a tip. */
export const needsPaymentMethod = (totals: OrderTotals | undefined, tipTotal: number) =>
  tipTotal > 0 || !orderFullyPaidWithCredit(totals?.creditApplied, totals?.totalOwing);

export const selectPaymentMethodFromList = (offered: PaymentMethod[], selected: MaybeMethod) =>
  offered.find((method) => isPaymentMethodSelected(method, selected)) ?? null;

/** The chosen method as long as it is offered, else the default one, else the first. */
export const determineValidPaymentMethod = (offered: PaymentMethod[], selected?: MaybeMethod) =>
  selectPaymentMethodFromList(offered, selected) ?? getPaymentMethodToAutoSelect(offered);
