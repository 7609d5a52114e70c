export interface Shortfall {
  /** In rands; given for each delivery that is below it. */
  sixtyMinMinimum?: number;
  oneDayMinimum?: number;
}

interface SlotNames {
  sixtyMin: string;
  oneDay: string;
}

const increase = (basket: string, minimum = 0) => `your ${basket} to a minimum total of *R${minimum}* to checkout`;

/** With `slotNames`, in the words of the second slot display. */
export function getPopupContent({ sixtyMinMinimum, oneDayMinimum }: Shortfall, slotNames?: SlotNames) {
  const isSixtyMin = sixtyMinMinimum !== undefined;
  if (isSixtyMin && oneDayMinimum !== undefined) {
    if (slotNames) {
      return {
        heading: 'Your delivery is below the minimum total value',
        body: 'Please increase each delivery to their minimum amount to checkout',
      };
    }
    return {
      heading: 'Your GROCERY and HYPER baskets are below the minimum total value',
      body:
        sixtyMinMinimum === oneDayMinimum
          ? `Please increase ${increase('basket', sixtyMinMinimum)}.`
          : `Please increase ${increase('Grocery basket', sixtyMinMinimum)}, and ${increase('Hyper basket', oneDayMinimum)}.`,
    };
  }
  const classicName = isSixtyMin ? 'Grocery' : 'Hyper';
  const name = slotNames ? slotNames[isSixtyMin ? 'sixtyMin' : 'oneDay'] : classicName.toUpperCase();
  return {
    heading: `Your ${name} basket is below the minimum total value`,
    body: `Please increase ${increase(slotNames ? 'basket' : `${classicName} basket`, sixtyMinMinimum ?? oneDayMinimum)}.`,
  };
}
