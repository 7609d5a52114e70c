/*
 * Works out a brand's trading status and writes it as a coloured line of text. The hook picks the
 * day's hours and recomputes the status as time passes; the line receives both as props and looks
 * up its word, colour and kind of time.
 */
import type { DayOpening, StoreBrandEntry } from 'kad-contracts/stores';
import { theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { Text, type TextProps } from 'react-native';
import { todaysOpening } from './storeRules';
import { getStoreTimeStatus, type TradingTimeStatus } from './tradingTimes';

const { colors } = theme;
/**
 * The status can lag behind the clock by up to this long.
 */
const REFRESH_MS = 60_000;

/** Today's hours of a brand, and a status that follows the clock. */
export function useTradingStatus(entry: StoreBrandEntry) {
  // Fixes the day whose hours are shown, while now moves on with the timer.
  const [openedAt] = useState(() => new Date());
  const [now, setNow] = useState(openedAt);
  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), REFRESH_MS);
    // Without this the timer would keep running after unmount.
    return () => clearInterval(timer);
  }, []);
  const today = todaysOpening(entry, openedAt);
  return { today, status: getStoreTimeStatus(today, now) };
}

const looks: Record<TradingTimeStatus, { word: string; color: string; isTrading: boolean }> = {
  Closed: { word: 'Closed', color: colors.greyLightest, isTrading: false },
  OpeningSoon: { word: 'Opening Soon', color: colors.alertBase, isTrading: false },
  Open: { word: 'Open', color: colors.positiveBase, isTrading: true },
  ClosingSoon: { word: 'Closing Soon', color: colors.alertBase, isTrading: true },
};

interface TradingStatusLineProps extends TextProps {
  today?: DayOpening;
  status?: TradingTimeStatus;
}

/** "Open • Closing 21:00". On a day off there is no time to tell. */
export function TradingStatusLine({ today, status, ...text }: TradingStatusLineProps) {
  if (!status) return null;
  // Only an explicit false is a day off; missing hours are not. It forces the word "Closed"
  // whatever the status says. Otherwise OpeningSoon with an opening time of 08:00 reads "Opening
  // Soon • Opens 08:00".
  const isDayOff = today?.open === false;
  const { word, color, isTrading } = looks[isDayOff ? 'Closed' : status];
  const time = isTrading ? `Closing ${today?.closingTime?.value ?? ''}` : `Opens ${today?.openingTime?.value ?? ''}`;
  return (
    <Text allowFontScaling={false} {...text}>
      <Text style={{ color }}>{isDayOff ? word : `${word} •`}</Text>
      {!isDayOff && ` ${time}`}
    </Text>
  );
}
