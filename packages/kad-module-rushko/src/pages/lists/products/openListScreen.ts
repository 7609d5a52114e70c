/*
 * Opens one shared list screen in two guises, by passing the texts and colour as route parameters.
 */
import { safeNavigate } from 'kad-engine';

export const ScreenToShow = { MyRegulars: 'my-regular', MyFavourites: 'my-favourites' } as const;
export type ScreenToShow = (typeof ScreenToShow)[keyof typeof ScreenToShow];

export const openRegulars = () =>
  safeNavigate('kad-module-rushko-ListScreen', {
    screen: ScreenToShow.MyRegulars,
    headerColor: '#1B8E8E',
    headingLineOne: 'My',
    headingLineTwo: 'Regulars',
    body: 'The products you buy most often, all in one place.',
  });

/**
 * Because of its optional parameter this must not be given directly as a press handler: the press
 * event would become `body`. `openRegulars` takes nothing and can be.
 */
export const openFavourites = (body = 'Just window shopping? Heart those retail therapy items you’ll shop later.') =>
  safeNavigate('kad-module-rushko-ListScreen', {
    screen: ScreenToShow.MyFavourites,
    headerColor: '#ADFA9A',
    headingLineOne: 'Save',
    headingLineTwo: 'For Later',
    body,
  });
