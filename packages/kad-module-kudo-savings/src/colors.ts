const sharedColors = {
  heroGradientLocations: [0, 0.38],
  periodToggleBorderGradient: ['rgba(255, 255, 255, 0.3)', 'rgba(255, 255, 255, 0.15)'],
  purseletCardGradient: ['#FBDFC5', '#FDE7D8', '#FDE7D8', '#DBD2F8'],
  purseletCardBorderGradient: ['#FFA968', '#F0DED2', '#C4B3F9'],
  purseletRandValue: '#4C31C3',
  purseletTransactionEarnAmount: '#38A8AE',
  purseletTransactionRedeemAmount: '#454F5B',
  purseletTransactionDivider: 'rgba(0, 0, 0, 0.1)',
  purseletTransactionContent: '#212B36',
  purseletTransactionTitle: '#161C23',
  purseletTransactionHeaderGradient: ['#212B36', '#212B36'],
} as const;

/** The free programme: orange. */
export const KS_COLORS = {
  ...sharedColors,
  headerGradient: ['#FE4F28', '#FD6130'],
  heroGradient: ['#FD6130', '#F78E42'],
  headerDivider: 'rgba(255, 255, 255, 0.3)',
  headerTitle: '#FFFFFF',
  savingsLabel: '#FFECE8',
  periodToggleTrack: 'rgba(253, 134, 94, 0.5)',
  periodToggleActive: '#FFECE8',
  periodToggleActiveText: '#FF4219',
  periodToggleRestingText: '#FFECE8',
} as const;

/** The paid plan: black and bright green. */
const KS_PLUS_COLORS = {
  ...sharedColors,
  headerGradient: ['#000000', '#090D10'],
  heroGradient: ['#090D10', '#212B36'],
  headerDivider: 'rgba(255, 255, 255, 0.2)',
  headerTitle: '#00FF00',
  savingsLabel: '#00FF00',
  periodToggleTrack: 'rgba(69, 79, 91, 0.2)',
  periodToggleActive: '#00FF00',
  periodToggleActiveText: '#212B36',
  periodToggleRestingText: '#FFFFFF',
} as const;

/** Each is the props of a `LinearGradient`. */
export const KS_VOUCHER_COLORS = {
  purseletGradient: {
    colors: [
      'rgba(255, 157, 90, 0.4)',
      'rgba(255, 229, 210, 0.4)',
      'rgba(255, 229, 210, 0.4)',
      'rgba(132, 70, 213, 0.4)',
    ],
    locations: [0.13606, 0.28771, 0.58952, 0.95109],
    start: { x: 0, y: 0.4237 },
    end: { x: 1, y: 0.5763 },
  },
  purseletBorderGradient: {
    colors: ['#FFAA6A', '#EBE9EF', '#B3A1FE'],
    locations: [0, 0.64, 1],
    start: { x: 0, y: 0.375 },
    end: { x: 1, y: 0.625 },
  },
  brindleGradient: {
    colors: ['#309196', '#38A8AE'],
    locations: [0, 0.3368],
    start: { x: 0, y: 0.3414 },
    end: { x: 1, y: 0.6586 },
  },
} as const;

export const getKsThemeColors = (isKsPlusSubscriber = false) => (isKsPlusSubscriber ? KS_PLUS_COLORS : KS_COLORS);

export function getScreenGradient(isKsPlusSubscriber = false) {
  const { heroGradient, heroGradientLocations } = getKsThemeColors(isKsPlusSubscriber);
  return { colors: heroGradient, locations: heroGradientLocations };
}
