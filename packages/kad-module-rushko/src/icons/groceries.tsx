// No screen uses this yet.

import { bottleLine, cupcakeLine, DARK, drumstickLine, Line, SizedDrawing } from 'kad-ui-library/artwork';

export function Stroller() {
  return (
    <SizedDrawing box={[24, 24]}>
      <Line
        d="M2 11h17a8.5 6.5 0 0 1-17 0zM10.5 11V2A8.5 9 0 0 0 2 11M19 11V6a3 3 0 0 1 3-3M5.5 21a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0M13 21a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0"
        stroke={DARK}
      />
    </SizedDrawing>
  );
}

export function Wine() {
  return (
    <SizedDrawing box={[12, 24]}>
      <Line d={bottleLine} stroke="#38A8AE" transform="translate(-6 0)" />
    </SizedDrawing>
  );
}

export function Cupcake() {
  return (
    <SizedDrawing box={[21, 24]}>
      <Line d={cupcakeLine} stroke={DARK} transform="translate(-.3 1.2) scale(.9)" />
    </SizedDrawing>
  );
}

export function Drumstick() {
  return (
    <SizedDrawing box={[24, 24]}>
      <Line d={drumstickLine} stroke={DARK} />
    </SizedDrawing>
  );
}
