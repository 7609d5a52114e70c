// Lettering and marks of the made-up brands: one typeface for each brand, everywhere.
// Each stands in the box given to fitted(), from its upper left corner.
import { disc, fitted, placed, stroked, together, word } from './artwork.mjs';

const brindleFace = 'nunito/900Black/Nunito_900Black';
const roundFace = 'fredoka/600SemiBold/Fredoka_600SemiBold';
const kudoFace = 'outfit/700Bold/Outfit_700Bold';
const narrowFace = 'antonio/700Bold/Antonio_700Bold';
const vintryFace = 'poppins/700Bold/Poppins_700Bold';
const rushkoFace = 'poppins/700Bold_Italic/Poppins_700Bold_Italic';

const cardName = (text, x, y, width, height) => fitted(word(kudoFace, text, 40), x, y, width, height);

const kudoMark = 'M0 0H16V17.5L7.5 27.5 16 37.5V55H0ZM37 0H56L33 27.5 56 55H37L14 27.5Z';

/** Used by several packages; each brand is a file. */
export const sharedLettering = {
  brindle: {
    brindleWord: fitted(word(brindleFace, 'BRINDLE', 100), 0, 0, 84, 12),
    hyperWord: fitted(word(brindleFace, 'HYPER', 40), 0, 0, 60, 12),
  },
  curavo: {
    curavoWord: fitted(word(roundFace, 'curavo'), 0, 0, 94, 16),
    curavoLeaves: together(
      'M105.5 1.5v10a3 3 0 0 1-3 3h-2v-10a3 3 0 0 1 3-3z',
      'M96.5 5.5h10a3 3 0 0 1 3 3v2h-10a3 3 0 0 1-3-3z',
    ),
  },
  kudo: {
    kudoMark,
    kudoSavingsWord: fitted(word(kudoFace, 'KUDO SAVINGS', 30), 0, 0, 148, 18.7),
    plusWord: fitted(word(kudoFace, 'plus'), 0, 0, 60, 30),
    sampleNumber: fitted(word(kudoFace, '1147 7411 1174 4711', 40), 0, 0, 200, 14),
  },
  purselet: {
    purseletEmblem: stroked('M6.7 1.3h10.6l5.3 10.1-5.3 10.1H6.7L1.4 11.4z', 2) + placed(kudoMark, 7.3, 6.7, 0.17),
    purseletWord: fitted(word(kudoFace, 'purselet'), 0, 0, 86, 28),
  },
  pdf: {
    pdfWord: fitted(word(kudoFace, 'PDF'), 0, 0, 11, 5),
  },
};

/** On the courier's bag. */
export const rushkoWord = fitted(word(rushkoFace, 'rushko'), 0, 0, 60, 16);

/** Used by the loyalty package alone. Bank cards are told apart by plain names: the real marks belong to others. */
export const loyaltyLettering = {
  amex: cardName('AMEX', 6, 11, 36, 10),
  rcs: cardName('RCS', 4, 5, 26, 8),
  staff: cardName('TS', 9, 6, 14, 10),
  visa: cardName('VISA', 6, 11, 36, 10),
};

/** Used by the delivery package alone. */
export const deliveryLettering = {
  chat: fitted(word(kudoFace, 'Chat'), 0, 0, 32, 12),
};

/** Used by the store directory alone. */
export const storeLettering = {
  brindleInitial: fitted(word(brindleFace, 'B'), 5.5, 5.3, 12, 12),
  foods: fitted(word('outfit/300Light/Outfit_300Light', 'FOODS', 120), 0, 0, 46, 8),
  halal: fitted(word('amiri/700Bold/Amiri_700Bold', 'حلال'), 0, 0, 25, 12),
  hearthway: fitted(word('quicksand/700Bold/Quicksand_700Bold', 'hearthway'), 0, 4, 84, 16),
  kosher: disc(11, 11.5, 11) + disc(9.2, 11.5, 11) + fitted(word(vintryFace, 'K'), 6, 6, 11, 10),
  larkspur: together('M2 2h7.5v17.5H27V26H2z', 'M9 17C9 8 15 2 27 2c0 10-6 15-18 15z'),
  mossbank:
    disc(14, 14.5, 14) +
    fitted(word(narrowFace, 'MOSS', 40), 4.5, 4.5, 20, 8.7) +
    fitted(word(narrowFace, 'BANK', 40), 4.5, 14.8, 20, 8.7),
  outdoor: fitted(word(brindleFace, 'UTDOOR', 20), 0, 0, 68, 13),
  tixoraArcs: stroked('M20.5 8.7a8.5 8.5 0 1 0 0 10.6M17.8 10.6a5.2 5.2 0 1 0 0 6.8M15.5 12.7a2 2 0 1 0 0 2.6', 1.9),
  tinytot: fitted(word(roundFace, 'tinytot', 20), 0, 0, 66, 20),
  vintry: placed(word(vintryFace, 'vintry'), 56, 13, 0.0146),
  vintryBrindle: placed(word(vintryFace, 'brindle'), 0, 13, 0.0146),
};
