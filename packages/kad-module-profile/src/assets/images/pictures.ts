import type { ImageSourcePropType } from 'react-native';

export const quillonBadge: ImageSourcePropType = require('./quillon.png');
export const rushkoBagPicture: ImageSourcePropType = require('./rushko-bag.png');
