// Draws the four pictures that are files: node pictures.mjs <project> (see build.mjs for what it needs).
import { execFileSync } from 'node:child_process';
import { createRequire } from 'node:module';
import { fitted, lines, word } from './artwork.mjs';
import { rushkoWord, sharedLettering } from './brands.mjs';

const project = process.argv[2];
const { chromium } = createRequire(`${project}/package.json`)('playwright-core');
const { brindleWord } = sharedLettering.brindle;
const { kudoMark, kudoSavingsWord } = sharedLettering.kudo;

const shape = (d, fill, transform = '') =>
  `<path d="${d}" fill="${fill}" fill-rule="evenodd" transform="${transform}"/>`;
const svg = (width, height, content, style = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" style="position:absolute;${style}">${content}</svg>`;

const strips = [
  ['#23BFC8', 173],
  ['#38A8AE', 146.5],
  ['#148181', 122],
  ['#175656', 98.6],
].map(([color, edge]) => shape(`M-49 219.6L49 0H${edge}L${edge - 98} 219.6Z`, color));

/** A card in the hand: seen from the side, over its own shadow. */
const loyaltyCard = svg(
  350,
  219.6,
  `<defs>
    <linearGradient id="face" x1="1" y1="0" x2="0" y2="1"><stop stop-color="#FF5A2E"/><stop offset="1" stop-color="#E93A12"/></linearGradient>
    <linearGradient id="gloss" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#fff" stop-opacity=".28"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/></linearGradient>
    <clipPath id="card"><rect width="350" height="219.6" rx="16"/></clipPath>
  </defs>
  <g clip-path="url(#card)">
    <rect width="350" height="219.6" fill="url(#face)"/>${strips.join('')}
    ${shape(kudoMark, 'white', 'translate(92 48) scale(2.1)')}
    ${shape(kudoSavingsWord, 'white', 'translate(222 34) scale(.74)')}
    ${shape(brindleWord, 'white', 'translate(246 176)')}
    <path d="M0 0H350L120 219.6H0Z" fill="url(#gloss)"/>
  </g>`,
  `left:60px;top:122px;transform:perspective(900px) rotateX(24deg) rotateY(-14deg) rotateZ(-14deg) scale(1.06);
   filter:drop-shadow(0 5px 0 #B42C0C) drop-shadow(0 26px 16px #161C2355)`,
);

/** The courier's bag, inside the window of the canvas that the drawing shows. */
const rushkoBag = svg(
  283,
  300,
  `<path d="M84 62V42a26 26 0 0 1 26-26h42a26 26 0 0 1 26 26v20" fill="none" stroke="#212B36" stroke-width="13"/>
  <path d="M22 74l22-22h190l18 22z" fill="#F7A79B"/>
  <path d="M214 74h38v154a18 18 0 0 1-18 18h-20z" fill="#C9584A"/>
  <path d="M22 74h196v172H40a18 18 0 0 1-18-18z" fill="#F18070"/>
  <path d="M22 74h196v30H22z" fill="#DE6A5B"/>
  <path d="M22 196h196v16H22z" fill="#fff" opacity=".9"/><path d="M218 196h34v16h-34z" fill="#fff" opacity=".6"/>
  ${shape(rushkoWord, 'white', 'translate(34 127) scale(2.8)')}`,
);

/** Quillon: a Q whose tail is a sword's cross-guard. */
const quillonBadge = svg(
  128,
  128,
  `<circle cx="64" cy="64" r="63" fill="#14213D"/><circle cx="64" cy="64" r="56" fill="none" stroke="#E0B04B" stroke-width="3"/>
  ${shape(fitted(word('poppins/700Bold/Poppins_700Bold', 'Q'), 29, 27, 70, 74), 'white')}`,
);

/** A rosette with a tick, in the circle of the canvas that the drawing shows. */
const guarantee = svg(
  96,
  96,
  `<path d="M39 60l-7 24 12-5 6 10 6-24zM66 60l7 24-12-5-6 10-6-24z" fill="#F9B01B"/>
  <g transform="translate(19.5 12) scale(2.75)">
    ${shape(lines('badge-check').split('M').slice(0, 2).join('M'), 'white')}
    <path d="M8 12.2l2.8 2.8L16 9.5" fill="none" stroke="#148181" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
  </g>`,
);

const browser = await chromium.launch({ executablePath: '/usr/bin/chromium', args: ['--no-sandbox'] });
for (const [file, width, height, picture] of [
  ['kad-ui-library/src/artwork/png/loyalty-card.png', 480, 480, loyaltyCard],
  ['kad-module-profile/src/icons/png/rushko-bag.png', 283, 300, rushkoBag],
  ['kad-module-profile/src/icons/png/quillon.png', 128, 128, quillonBadge],
  ['kad-module-rushko/src/icons/png/guarantee.png', 96, 96, guarantee],
]) {
  const page = await browser.newPage({ viewport: { width, height } });
  await page.setContent(`<body style="margin:0">${picture}</body>`);
  await page.screenshot({ path: `${project}/packages/${file}`, omitBackground: true });
}
await browser.close();

// Soft shadows make it large: with fewer colours it is a fifth of the size, and no different to the eye.
const card = `${project}/packages/kad-ui-library/src/artwork/png/loyalty-card.png`;
execFileSync('convert', [card, '-colors', '255', '-channel', 'A', '-level', '1%,100%', card]);
