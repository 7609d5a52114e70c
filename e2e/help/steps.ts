/*
 * Builds a link to a `module-profile` screen from the screen's name.
 */
import { screenLink } from '../steps/links';

export const linkTo = (screen: string) => screenLink('module-profile', screen);
