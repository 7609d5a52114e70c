import { defineSlice } from 'kad-engine/slices';

/** A flow has sent the customer into another one and waits to hear how that ended. */
interface EmbeddedJourney {
  embeddedJourneyStarted: boolean;
  embeddedJourneyCompleted: { success: boolean } | null;
}

const IDLE: EmbeddedJourney = { embeddedJourneyStarted: false, embeddedJourneyCompleted: null };

const EMBEDDED_JOURNEYS_INITIAL_STATE = { addNewScript: IDLE };

type Journey = keyof typeof EMBEDDED_JOURNEYS_INITIAL_STATE;

export const embeddedJourneys = defineSlice({
  data: EMBEDDED_JOURNEYS_INITIAL_STATE,
  actions: {
    setEmbeddedJourneyStarted(journeys, journey: Journey) {
      journeys[journey].embeddedJourneyStarted = true;
    },
    setEmbeddedJourneyCompleted(journeys, { journey, success }: { journey: Journey; success: boolean }) {
      journeys[journey].embeddedJourneyCompleted = { success };
    },
    resetEmbeddedJourney(journeys, journey: Journey) {
      journeys[journey] = IDLE;
    },
  },
});

declare module '../store' {
  interface PharmacySlices {
    embeddedJourneys: typeof embeddedJourneys;
  }
}
