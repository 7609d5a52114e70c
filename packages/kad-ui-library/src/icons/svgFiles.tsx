// No screen uses this yet.

import { Path, Rect } from 'react-native-svg';
import { Drawing, type RootProps } from './drawing';

/** The artwork files as views. Written by tools/artwork/svgFiles.mjs. */
export const svgFiles = {
  confetti: (root: RootProps) => (
    <Drawing width="82" height="63" viewBox="0 0 82 63" {...root}>
      <Path
        d="M10 12l3 4M30 4l1 5M52 8l4-3M71 15l-2 5M64 33l5 1M74 50l-4-3"
        stroke="#38A8AE"
        strokeWidth="2"
        strokeLinecap="round"
      />
      <Path
        d="M20 24l-4 3M42 18l3 4M60 22l1-5M8 44l5-1M38 52l-2 5"
        stroke="#F9B01B"
        strokeWidth="2"
        strokeLinecap="round"
      />
      <Path
        d="M33 34l4 3M50 41l5-2M22 50l-3-4M57 55l4 2M6 28l1 5"
        stroke="#FF4219"
        strokeWidth="2"
        strokeLinecap="round"
      />
    </Drawing>
  ),
  customerCard: (root: RootProps) => (
    <Drawing width="350" height="216" viewBox="0 0 350 216" {...root}>
      <Rect width="350" height="216" rx="12" fill="#FF4219" />
      <Path d="M0 106L47 0H173L76 216H12A12 12 0 0 1 0 204Z" fill="#38A8AE" />
      <Path
        d="M0 0H16V17.5L7.5 27.5 16 37.5V55H0ZM37 0H56L33 27.5 56 55H37L14 27.5Z"
        fill="white"
        transform="translate(147 22)"
      />
      <Rect x="20" y="102" width="310" height="94" rx="8" fill="white" />
    </Drawing>
  ),
  arrowRight: (root: RootProps) => (
    <Drawing width="24" height="24" viewBox="0 0 24 24" {...root}>
      <Path d="M5 12h14M12 5l7 7-7 7" stroke="#212B36" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round" />
    </Drawing>
  ),
  manageCard: (root: RootProps) => (
    <Drawing width="24" height="18" viewBox="0 0 24 18" {...root}>
      <Rect x="1" y="1" width="22" height="16" rx="3" stroke="#212B36" strokeWidth="2" />
      <Path
        d="M0 0H16V17.5L7.5 27.5 16 37.5V55H0ZM37 0H56L33 27.5 56 55H37L14 27.5Z"
        fill="#212B36"
        transform="translate(8.5 5.5) scale(.125)"
      />
    </Drawing>
  ),
  slipsAndSavings: (root: RootProps) => (
    <Drawing width="18" height="24" viewBox="0 0 18 24" {...root}>
      <Path
        d="M1 22V2h16v20l-2.7-1.6-2.6 1.6L9 20.4 6.3 22l-2.6-1.6z"
        stroke="#212B36"
        strokeWidth="2"
        strokeLinejoin="round"
      />
      <Path
        d="M5 7h5M5 11h5M5 15h5M13 7h.01M13 11h.01M13 15h.01"
        stroke="#212B36"
        strokeWidth="2"
        strokeLinecap="round"
      />
    </Drawing>
  ),
  kudoSavings3DCard: (root: RootProps) => (
    <Drawing width="120" height="90" viewBox="0 0 120 90" {...root}>
      <Path d="M9 33L86 9a5 5 0 0 1 6 3l20 43a5 5 0 0 1-3 7L28 84a5 5 0 0 1-6-4L6 39a5 5 0 0 1 3-6z" fill="#B42C0C" />
      <Path d="M9 30L86 6a5 5 0 0 1 6 3l20 43a5 5 0 0 1-3 7L28 81a5 5 0 0 1-6-4L6 36a5 5 0 0 1 3-6z" fill="#FF4219" />
      <Path
        d="M0 0H16V17.5L7.5 27.5 16 37.5V55H0ZM37 0H56L33 27.5 56 55H37L14 27.5Z"
        fill="white"
        transform="matrix(.62 -.2 .22 .5 34 32)"
      />
    </Drawing>
  ),
};
