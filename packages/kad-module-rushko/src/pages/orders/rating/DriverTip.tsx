import type { Order } from 'kad-contracts/orders';
import type { DriverTipAmounts } from 'kad-contracts/payments';
import { useLoad, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { DEFAULT_AMOUNT_FACTOR, MAXIMUM_TIP_AMOUNT } from '../../../constants';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { DisplayOptions } from '../../../customer/orders/constants';
import { refreshOrder } from '../../../customer/orders/loading/refreshOrderGroup';
import { determineRateAndTipModalVisibility } from '../../../customer/orders/rules/display';
import { fetchDriverTipAmounts } from '../../../customer/payments/api';
import { serviceOptionId } from '../../../serviceOptions';
import { CustomDriverTipModal } from '../sheets/CustomDriverTipModal';
import { DriverTipAndRatingModal } from './DriverTipAndRatingModal';
import { DriverTipSection } from './DriverTipSection';
import { type DriverTipAndRatingSubmission, submitTip, tipOf } from './submitTip';
import { ChangeTipPopup, ConfirmDriverTipPopup } from './TipPopups';

const NO_OFFER: DriverTipAmounts = { amountFactor: DEFAULT_AMOUNT_FACTOR, driverTipAmounts: [] };

/** The deliveries of a page share one call. */
function useDriverTipAmounts(): DriverTipAmounts {
  const { data } = useLoad(['driver tip amounts'], fetchDriverTipAmounts);
  return data?.driverTipAmounts ? data : NO_OFFER;
}

/** Tipping and rating the driver of one delivery: its row, sheets and questions. */
export function DriverTip({ order, showDriverTipModal }: { order: Order; showDriverTipModal: boolean }) {
  const { status, displayOptions, actualDeliveryDate, driverRating } = order;
  const serviceOption = order.serviceOptionId ?? serviceOptionId.SixtyMinute;
  const storedRating = driverRating?.rating === 0 || driverRating?.rating === 1 ? driverRating.rating : null;
  const isRated = storedRating !== null;
  const orderTip = tipOf(order);
  const offer = useDriverTipAmounts();

  const isDelivered = status?.code === 'delivered';
  const [sheet, setSheet] = useState<'rating' | 'custom tip' | undefined>(() =>
    determineRateAndTipModalVisibility(showDriverTipModal, isDelivered, actualDeliveryDate, isRated, displayOptions)
      ? 'rating'
      : undefined,
  );
  // Only what the customer has chosen and not yet sent is kept; all else is read from the order.
  const [chosenTip, setChosenTip] = useState<number>();
  const [chosenRating, setChosenRating] = useState<number>();
  const [unconfirmed, setUnconfirmed] = useState<DriverTipAndRatingSubmission>();
  const [sentTip, setSentTip] = useState<number>();
  const shownTip = unconfirmed?.tipAmount ?? chosenTip ?? orderTip;
  const customTip = [shownTip, orderTip].find((amount) => !offer.driverTipAmounts.includes(amount)) ?? 0;

  const { send } = useSendOnce(async (_attempt, submission: DriverTipAndRatingSubmission) => {
    setSheet(undefined);
    setUnconfirmed(undefined);
    if (submission.tipAmount === orderTip && typeof submission.driverRating !== 'number') return;
    setChosenTip(submission.tipAmount);
    setSentTip(submission.tipAmount);
    const { keepsTip, keepsRating } = await submitTip(order, submission);
    if (!keepsTip) setChosenTip(undefined);
    if (!keepsRating) setChosenRating(undefined);
  });

  /** The tip on the order, or nothing when it is in doubt: then no difference to it can be named. */
  async function findCurrentTip() {
    if (sentTip === undefined || sentTip === orderTip) return orderTip;
    const current = await withLoader(() => refreshOrder(order));
    if (!current) return tellChangeFailed();
    setSentTip(undefined);
    return tipOf(current);
  }

  async function selectTipAmount(tipAmount: number) {
    setSheet(undefined);
    const currentTip = await findCurrentTip();
    if (currentTip !== undefined && currentTip !== tipAmount) setUnconfirmed({ tipAmount });
  }

  async function openSheet() {
    if ((await findCurrentTip()) === undefined) return;
    setSheet(displayOptions?.rateDriver === DisplayOptions.ShowAndEdit ? 'rating' : 'custom tip');
  }

  function submitTipAndRating(submission: DriverTipAndRatingSubmission) {
    if (submission.tipAmount !== orderTip && submission.tipAmount > MAXIMUM_TIP_AMOUNT) setUnconfirmed(submission);
    else send(submission);
  }

  const question = unconfirmed && {
    tipAmount: unconfirmed.tipAmount,
    onConfirm: () => send(unconfirmed),
    onCancel: () => setUnconfirmed(undefined),
  };

  return (
    <>
      <DriverTipSection
        order={order}
        isRated={isRated}
        driverTipAmounts={offer}
        selectedTipAmount={shownTip}
        customTipAmount={customTip}
        serviceOption={serviceOption}
        onDriverTipSectionPressed={openSheet}
        onTipAmountPressed={selectTipAmount}
        onCustomTipAmountPressed={() => setSheet('custom tip')}
      />
      <CustomDriverTipModal
        visible={sheet === 'custom tip'}
        tipAmount={customTip}
        minimumTipAmount={offer.driverTipAmounts[0]}
        amountFactor={offer.amountFactor}
        currencySymbol={offer.currencySymbol}
        serviceOption={serviceOption}
        onTipAmountUpdate={selectTipAmount}
        onCloseButtonPress={() => setSheet(undefined)}
      />
      <DriverTipAndRatingModal
        visible={sheet === 'rating'}
        driver={order.orderDelivery?.driver}
        editableTipAmount={shownTip}
        orderTipAmount={orderTip}
        tipAmounts={offer}
        serviceOption={serviceOption}
        editableDriverRating={chosenRating ?? storedRating}
        onTipAmountUpdate={setChosenTip}
        onDriverRatingUpdate={setChosenRating}
        onCloseButtonPress={() => setSheet(undefined)}
        onSubmitDriverTipAndRating={submitTipAndRating}
      />
      {question &&
        (question.tipAmount > MAXIMUM_TIP_AMOUNT ? (
          <ConfirmDriverTipPopup {...question} amountFactor={offer.amountFactor} />
        ) : (
          <ChangeTipPopup {...question} currentTipAmount={orderTip} />
        ))}
    </>
  );
}
