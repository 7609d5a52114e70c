export enum VoiceSearchStatus {
  Idle = 0,
  Listening = 1,
  NoResults = 2,
}

/** The headlines of the voice search. */
export const VoiceRecognitionStatus = {
  VOICE_SEARCH: 'VOICE SEARCH',
  LISTENING: 'LISTENING...',
  WE_DID_NOT_HEAR: "WE DIDN'T QUITE HEAR THAT",
} as const;
