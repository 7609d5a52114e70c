import * as pictures from './pictures';
import type { Sprite } from './Scene';

interface IntroPage {
  title: string;
  description: string;
  testId: string;
  color: string;
}

/** The pictures of the pages after the first: they load while that one is read. */
export const loadLaterScenes = async () => (await import('./laterScenes')).laterScenes;

export const firstScene: readonly Sprite[] = [
  { picture: pictures.disc, x: 50, y: 52, width: 88 },
  { picture: pictures.basket, x: 50, y: 62, width: 46 },
  { picture: pictures.bread, x: 22, y: 44, width: 21, tilt: -14 },
  { picture: pictures.meat, x: 78, y: 42, width: 22, tilt: 10 },
  { picture: pictures.milk, x: 50, y: 26, width: 19, tilt: 6 },
  { picture: pictures.apple, x: 29, y: 20, width: 15, tilt: -8 },
  { picture: pictures.television, x: 74, y: 18, width: 18, tilt: 8 },
  { picture: pictures.dog, x: 15, y: 72, width: 18, tilt: -6 },
  { picture: pictures.pencil, x: 86, y: 70, width: 14, tilt: 12 },
];

export const introData: readonly IntroPage[] = [
  {
    title: 'Groceries & so much more!',
    description:
      'Your one stop shop for grocery top ups, weekend braai supplies, pet food, appliances, stationery and all kinds of other stuff.',
    testId: 'welcome1',
    color: '#38A8AE',
  },
  {
    title: 'The easiest way to shop',
    description:
      'Make everyday shopping effortless with our easy to use app that allows you to shop whenever you want from wherever you are.',
    testId: 'welcome2',
    color: '#F18070',
  },
  {
    title: 'The fastest way to get it',
    description:
      'Whether it’s your daily grocery needs or your big Hyper shop, no one will get it to you faster than us.',
    testId: 'welcome3',
    color: '#148181',
  },
  {
    title: 'Unlock even more savings!',
    description: 'All at the exact same in-store prices, including all the Kudo Savings deals.',
    testId: 'welcome4',
    color: '#212B36',
  },
];
