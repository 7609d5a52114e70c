import { useWindowDimensions } from 'react-native';

/** The smallest phones, where lettering and margins give way. */
export const useIsNarrow = () => useWindowDimensions().width < 360;
