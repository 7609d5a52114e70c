import { SCREEN_WIDTH } from '../../../ui/screenSize';

/** On a narrow phone the longest titles would take three lines. */
export const TITLE_SIZE = SCREEN_WIDTH < 360 ? 20 : 28;
