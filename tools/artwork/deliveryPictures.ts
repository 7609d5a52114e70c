// Draws the map markers and the baby brands' logos of the delivery package: npx tsx tools/artwork/deliveryPictures.ts
import { readFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { truckLine } from '../../packages/kad-ui-library/src/artwork/lines/delivery';
import { houseLine } from '../../packages/kad-ui-library/src/artwork/lines/shopping';
import { scooterShape } from '../../packages/kad-ui-library/src/artwork/shapes/delivery';
import { findChromium } from '../chromium';

const FOLDER = 'packages/kad-module-rushko/src/icons/png';
const FONT = 'node_modules/@expo-google-fonts/open-sans/800ExtraBold/OpenSans_800ExtraBold.ttf';

const line = (d: string) =>
  `<path d="${d}" fill="none" stroke="white" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`;

/** At three times the 50 points in which a map shows it. */
const marker = (content: string) =>
  `<svg width="150" height="150" viewBox="0 0 50 50" style="filter:drop-shadow(0 3px 4px #161C2359)">${content}</svg>`;

const vehicle = (color: string, glyph: string) =>
  marker(`<circle cx="25" cy="24" r="20.5" fill="${color}" stroke="white" stroke-width="3"/>
    <g transform="translate(11.8 10.8) scale(1.1)">${glyph}</g>`);

const pin = marker(`<path d="M25 46C19 38 9 30 9 19a16 16 0 0 1 32 0c0 11-10 19-16 27z" fill="#F18070"
    stroke="white" stroke-width="2.5" stroke-linejoin="round"/>
  <g transform="translate(15.4 9.4) scale(.8)">${line(houseLine)}</g>`);

const logo = (name: string, color: string) =>
  `<svg width="240" height="96"><rect width="240" height="96" rx="48" fill="${color}"/>
    <text x="120" y="60" text-anchor="middle" font-family="Logo" font-size="33" fill="white">${name}</text></svg>`;

const pictures = {
  scooter_cropped: vehicle('#148181', `<path d="${scooterShape}" fill="white" fill-rule="evenodd"/>`),
  truck_cropped: vehicle('#3DA960', line(truckLine)),
  location_pin_cropped: pin,
  tinytot: logo('Tinytot', '#148181'),
  snugglo: logo('snugglo', '#7A5BB5'),
  lullabee: logo('Lullabee', '#B7791F'),
  dribbo: logo('dribbo', '#2B6CB0'),
  pipwick: logo('Pipwick', '#C05621'),
  dozelet: logo('Dozelet', '#B83280'),
  cooroo: logo('cooroo', '#2F855A'),
  wobblet: logo('Wobblet', '#3A4857'),
};

const browser = await chromium.launch({ executablePath: await findChromium() });
const page = await browser.newPage();
const fontFace = `@font-face { font-family: Logo; src: url(data:font/ttf;base64,${readFileSync(FONT, 'base64')}) }`;
for (const [name, picture] of Object.entries(pictures)) {
  await page.setContent(`<style>${fontFace} svg { display: block }</style>${picture}`);
  await page.locator('svg').screenshot({ path: `${FOLDER}/${name}.png`, omitBackground: true });
}
await browser.close();
