import type { ImageSourcePropType } from 'react-native';

/** The loyalty card as it looks in the hand, on a square canvas. */
export const loyaltyCardPicture: ImageSourcePropType = require('./png/loyalty-card.png');
