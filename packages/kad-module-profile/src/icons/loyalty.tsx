import {
  DARK,
  Drawing,
  type IconProps,
  KudoPlus,
  kudoMark,
  type RootProps,
  Shape,
  SizedDrawing,
  TiltedCard,
} from 'kad-ui-library/artwork';

export function KudoSavingsIcon(root: RootProps) {
  return (
    <Drawing width={45} height={45} viewBox="0 0 45 45" {...root}>
      <Shape
        d="M21.5 2l2 0-.5 6h-1zM34 5.5l1.6 1.2-4 4.6-.8-.6zM42.5 18l.4 2-6 .9-.2-1zM42 32.5l-1 1.7-5.2-3 .5-.9zM24 43h-2l.5-6h1zM10.5 39l-1.6-1.2 4-4.600.8.6zM2.5 26.5l-.4-2 6-.9.2 1zM3.5 11.5l1-1.7 5.2 3-.5.9z"
        fill="#FFD6CD"
      />
      <Shape d={kudoMark} fill="#FF4219" transform="translate(10.5 10.7) scale(.43)" />
      <Shape d="M12.3 12.5h1.2v5h-1.2z" fill="white" />
    </Drawing>
  );
}

/** The paid tier; its tag runs out of the picture at the right. */
export function KudoSavingsPlusIcon(root: RootProps) {
  return (
    <Drawing width={45} height={45} viewBox="0 0 45 45" {...root}>
      <KudoPlus bandColor="#00EC1F" color="black" transform="translate(.5 3.5) scale(.515)" />
    </Drawing>
  );
}

/** The paid tier among the topics of the help centre. */
export function KudosavingsPlusIcon({ width = 25, height = 25 }: IconProps) {
  return (
    <SizedDrawing box={[24, 25]} width={width} height={height}>
      <KudoPlus bandColor="#00FF00" color="#161C23" transform="translate(0 3) scale(.259)" />
    </SizedDrawing>
  );
}

export function Kudosavings({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[26, 25]} width={width} height={height}>
      <Shape d="M5 23.2l18-4.200.8.7-17.5 4.6z" fill="#161C23" opacity={0.3} />
      <TiltedCard transform="translate(.4 7.8) scale(.5)" />
    </SizedDrawing>
  );
}

export function KudoIcon() {
  return (
    <SizedDrawing box={[29, 28]}>
      <Shape d={kudoMark} fill={DARK} opacity={0.2} transform="translate(1.5 1.5) scale(.46)" />
      <Shape d={kudoMark} stroke={DARK} strokeWidth={4} transform="translate(1.5 1.5) scale(.46)" />
    </SizedDrawing>
  );
}
