import { usePharmacy } from '../store';

/** The scripts of the tracking bars: a new list after every load, also an equal one. */
export const useScriptTracking = () => usePharmacy(({ scriptTracking }) => scriptTracking);

export const useOrderTracking = () => usePharmacy(({ orderTracking }) => orderTracking);
