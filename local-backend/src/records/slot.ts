/** Without a start and an end no slot is left. */
export interface SlotTime {
  startTime?: string;
  endTime?: string;
  displayName: string;
  displayNameShort: string;
  allowASAPDelivery: boolean;
}
