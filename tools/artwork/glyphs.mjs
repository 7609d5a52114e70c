// What the shared glyphs are made of. Lucide glyphs by their names; what was changed by hand stands here as path data.

import { disc, lines, mirrored, outline, placed, stroked, together, without } from './artwork.mjs';

const bin = 'M3 6h18M19 6v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V6M8 6V4a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2';
const basket =
  'm15 11-1 9M19 11l-4-7M2 11h20M3.5 11l1.6 7.4a2 2 0 0 0 2 1.6h9.8a2 2 0 0 0 2-1.6l1.7-7.4M5 11l4-7M9 11l1 9';
const microphoneHolder = 'M19 10v2a7 7 0 0 1-14 0v-2';
const microphoneStand = 'M12 19v3M9 22h6';
const microphoneCapsule = 'M9 5a3 3 0 0 1 6 0v7a3 3 0 0 1-6 0z';
// The frame stops short of the upper right corner, where the plus stands.
const cameraWithRoom =
  'M14 5h-4L7.5 8H4a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2v-7M15 14a3 3 0 1 1-6 0 3 3 0 0 1 6 0z';
const cameraPlus = 'M16 6h6M19 3v6';
// With a box behind the seat.
const scooter =
  disc(2.5, 6.2, 18.5) +
  disc(2.5, 19.3, 18.5) +
  'M8.7 18.5H12a1.5 1.5 0 0 0 1.5-1.2c.5-2.9 2-4.7 4.4-5.3M14.2 4.5h1.9a1 1 0 0 1 1 .8l1.7 10.7M2 15.7a4.6 4.6 0 0 1 4.2-2.7h5.3M4 3.2h5.5a1 1 0 0 1 1 1v5H3v-5a1 1 0 0 1 1-1z';
const roadSign =
  'M11 2.8l-8.2 8.2a1.4 1.4 0 0 0 0 2l8.2 8.2a1.4 1.4 0 0 0 2 0l8.2-8.2a1.4 1.4 0 0 0 0-2L13 2.8a1.4 1.4 0 0 0-2 0zM9 15.5V13a2 2 0 0 1 2-2h4.5M13.2 8.5l2.5 2.5-2.5 2.5';
// A sheet whose foot is rolled up.
const script = 'M19 17V5a2 2 0 0 0-2-2H7a2 2 0 0 0-2 2v13a3 3 0 0 0 6 0v-1h11v1a3 3 0 0 1-3 3H8';
const scriptRows = 'M9 7h.01M12.5 7H15M9 10h.01M12.5 10H15M9 13h.01M12.5 13H15';
const speechSwirl =
  'M16.2 11.8a3 3 0 1 0-3.2 2.6c4 .4 7.4-1.8 7.4-5.4 0-4-3.5-6.5-7.6-6.5-5.5 0-9.7 4-9.7 9 0 4.7 3.8 8 8.5 8 1.8 0 3.4.6 4.6 2.3';
const personInOpenRing =
  'M21.9 10.5A10 10 0 1 1 13.5 2.1M17.5 20.3a6 6 0 0 0-11 0M15.5 11.5a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0z';
const pencilInGap = 'M16.8 7.2l.5-2.1 3.6-3.6a1.15 1.15 0 0 1 1.6 1.6l-3.6 3.6z';

// A card looks out at the top.
const walletWithCard =
  'M4 8h16a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zM5 8V5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v3M22 12.5h-4a2 2 0 0 0 0 4h4';

// A stack with one coin before it.
const coins =
  'M2 5a7 3 0 0 1 14 0 7 3 0 0 1-14 0zM16 5v3.2M2 5v14.5c0 1.5 2.3 2.6 5.3 2.9M2 9.8c0 1.6 2.9 2.9 6.6 3M2 14.6c0 1.5 2.1 2.6 5 2.9M16 14.8v4.4' +
  disc(6, 16, 17);

const leaf = 'M11 20A7 7 0 0 1 9.8 6.1C15.5 5 17 4.48 19 2c1 2 2 4.18 2 8 0 5.5-4.78 10-10 10Z';
const leafVein = 'M2 21c0-3 1.85-5.36 5.08-6C9.5 14.52 12 13 13 12';
// What stands in front of the shop, with a clear gap around it.
const shop = placed(outline('store', 2.15), -0.9, -0.9, 0.93);
const shopAnd = (front, room) => without(shop, room) + front;
const frontMagnifier = stroked('M22 13a4 4 0 1 1-8 0 4 4 0 0 1 8 0zM20.9 15.9l3.1 3.1');
const frontBag = placed(outline('shopping-bag', 3.2), 13.8, 7.3, 0.58);

// Drawings on a 24 grid, by topic. Each topic is a file, which loads with the first of its drawings; the design system's
// artwork/index.ts names them all.

/** Centre lines, drawn 2 wide. */
export const lineDrawings = {
  signs: {
    alertLine: lines('triangle-alert'),
    tickLine: lines('check'),
    infoLine: lines('info'),
  },
  shopping: {
    houseLine: lines('house'),
    magnifierLine: lines('search'),
    zoomInLine: lines('zoom-in'),
    basketLine: basket,
    heartLine: lines('heart'),
  },
  stores: {
    bagLine: lines('shopping-bag'),
    cartLine: lines('shopping-cart'),
    tagLine: lines('tag'),
    giftCardLine: lines('gift'),
  },
  delivery: {
    openHandLine: lines('hand-helping'),
    truckLine: lines('truck'),
    calendarLine: lines('calendar'),
    clockLine: lines('clock'),
  },
  places: {
    mapPinLine: lines('map-pin'),
  },
  money: {
    piggyBankLine: mirrored(lines('piggy-bank')),
  },
  people: {
    userLine: lines('user-round'),
    userInRingLine: lines('circle-user-round'),
    lifebuoyLine: lines('life-buoy'),
  },
  messages: {
    bellLine: lines('bell-ring'),
    smartphoneLine: lines('smartphone'),
    speechSwirlLine: speechSwirl,
  },
  speech: {
    microphoneCapsuleLine: microphoneCapsule,
    microphoneHolderLine: microphoneHolder,
  },
  pictures: {
    cameraAddLine: cameraWithRoom + cameraPlus,
    imagesLine: lines('images'),
  },
  papers: {
    fileLine: lines('file'),
    leafletLine: 'M12.5 6 3 3.5v16l9.5 2.5 9.5-2.5v-16zM12.5 6v16',
    leafletTextLine: 'M6 8.2l3.500.9M6 11.7l3.500.9M6 15.2l3.500.9M19 8.2l-3.500.9M19 11.7l-3.500.9M19 15.2l-3.500.9',
  },
  changes: {
    penLine: lines('pen'),
    binLine: bin,
    settingsLine: lines('settings'),
    eyeLine: lines('eye'),
  },
  food: {
    appleLine: lines('apple'),
    leafLine: lines('leaf'),
    bottleLine: lines('bottle-wine'),
    drumstickLine: lines('drumstick'),
    cupcakeLine: lines('cupcake'),
  },
  health: {
    pillLine: lines('pill'),
    shieldLine: lines('shield'),
    scriptLine: script,
  },
  sky: {
    starLine: lines('star'),
    sparkleLine: lines('sparkle'),
    boltLine: lines('zap'),
    cloudLine: lines('cloud'),
  },
};

/** Shapes to be filled (even-odd). */
export const shapeDrawings = {
  signs: {
    alertShape: outline('triangle-alert'),
    crossShape: outline('x'),
    crossDiscShape: disc(12) + stroked('M8 8l8 8M8 16l8-8'),
    ringShape: disc(12) + disc(10),
    tickLongShape: stroked('M10.5 15.5l6-6.5'),
    tickShortShape: stroked('M7.5 12.5l3 3'),
    medicalCrossShape: stroked('M12 7.5v8M8 11.5h8', 2.6),
  },
  arrows: {
    arrowHeadShape: stroked('m12 5 7 7-7 7'),
    arrowShaftShape: stroked('M5 12h14'),
    chevronRightShape: outline('chevron-right'),
    downloadShape: outline('download'),
    openLinkShape: outline('square-arrow-out-up-right'),
    logOutShape: outline('log-out'),
  },
  shopping: {
    magnifierShape: outline('search'),
    basketShape: stroked(basket),
  },
  stores: {
    storeShape: outline('store'),
    storeBagShape: shopAnd(frontBag, 'M13.5 6.5H30V24H13.5z'),
    storeMagnifierShape: shopAnd(frontMagnifier, disc(6.5, 18, 13)),
    bagShape: outline('shopping-bag'),
    cartShape: outline('shopping-cart'),
  },
  delivery: {
    scooterShape: stroked(scooter, 1.9),
    calendarShape: outline('calendar'),
    clockShape: outline('clock'),
  },
  places: {
    mapPinShape: outline('map-pin'),
    locateShape: outline('locate-fixed'),
    locateOffShape: outline('locate-off'),
    navigationShape: outline('navigation', 2.8),
    directionsShape: stroked(roadSign, 1.8),
  },
  money: {
    cardFrameShape: stroked('M4 4h16a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z'),
    walletShape: outline('wallet'),
    walletCardShape: stroked(walletWithCard),
    coinsShape: stroked(coins),
    receiptShape: stroked('M4 3a1 1 0 0 1 1-1h14a1 1 0 0 1 1 1v19l-2.7-1.6-2.6 1.6-2.7-1.6-2.7 1.6-2.6-1.6L4 22z'),
    scanFrameShape: stroked(
      'M.9 7V3a2.1 2.1 0 0 1 2.1-2.1h4M15 .9h4A2.1 2.1 0 0 1 21.1 3v4M21.1 15v4a2.1 2.1 0 0 1-2.1 2.1h-4M7 21.1H3A2.1 2.1 0 0 1 .9 19v-4',
      1.75,
    ),
  },
  people: {
    userShape: outline('user-round'),
    personInOpenRingShape: stroked(personInOpenRing),
    pencilInGapShape: stroked(pencilInGap, 1.5),
  },
  messages: {
    bellShape: outline('bell-ring'),
    mailShape: outline('mail'),
    phoneShape: outline('phone'),
    megaphoneLoudShape:
      placed(outline('megaphone', 2.2), -1.8, 0, 0.9) + stroked('M20.5 10.5H24M19.7 4.5l2.6-2M19.7 16.5l2.6 2'),
  },
  speech: {
    microphoneShape: stroked(microphoneCapsule + microphoneHolder + microphoneStand),
    microphoneStandShape: stroked(microphoneStand),
  },
  pictures: {
    cameraAddShape: stroked(cameraWithRoom + cameraPlus),
    cameraOffDiscShape: disc(12) + placed(outline('camera-off'), 5.4, 5.4, 0.55),
  },
  changes: {
    penShape: outline('pen'),
    pencilShape: outline('pencil'),
    slidersShape: stroked(
      `M1 3.5h11M1 10h7.5M1 16.5h4${disc(2.5, 14.5, 3.5)}${disc(2.5, 11, 10)}${disc(2.5, 7.5, 16.5)}`,
    ),
    eyeShape: outline('eye'),
  },
  food: {
    appleShape: outline('apple'),
    leafFilledShape: without(leaf, stroked(leafVein, 1.8)) + without(stroked(leafVein), leaf),
    leavesShape:
      without(mirrored(outline('leaf')), together(placed(leaf, 8, 0), stroked(placed(leaf + leafVein, 8, 0), 6))) +
      placed(outline('leaf'), 8, 0),
  },
  health: {
    shieldRightHalfShape: without(lines('shield'), 'M0 0H12V24H0Z'),
    scriptShape: stroked(script) + stroked(scriptRows, 1.6),
  },
};
