export interface FixedValuesState {
  data: { callCentreNumber: string };
}

export const fixedValuesState: FixedValuesState = { data: { callCentreNumber: '0800123456' } };
