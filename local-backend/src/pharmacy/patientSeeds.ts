/*
 * Builds the patients that exist after seeding: an own profile for customers 1, 2 and 7, and three
 * relatives for customer 7. The pictures and proofs are drawn as SVG text and stored through
 * `saveDocument`, so they can be fetched like uploads. The documents' state must therefore exist
 * before the patients are seeded.
 */
import type { AllergiesAndConditions, DocumentContext } from 'kad-contracts/pharmacy';
import { text } from '../catalogue/pictures/lettering';
import { box, circle, ellipse, line, path, picture, rect } from '../catalogue/pictures/svg';
import { drawnOnce } from '../core/drawnOnce';
import type { Shop } from '../core/shop';
import { type Customer, seededCustomer } from '../customer/customer';
import { asSubmitted, documentPath, saveDocument } from './documents';
import { medicalAidOf, newPatient, type Patient } from './patients';

/** The same ids after every reset. */
const seededId = (customer: number, place: number) => `5f0000000000000000000b${customer}${place}`;

/**
 * An empty text counts as a declaration that there are none: 'Peanuts' with '' gives `noAllergies`
 * false and `noConditions` true.
 */
const declared = (allergies: string, conditions: string): AllergiesAndConditions => ({
  allergies,
  conditions,
  noAllergies: allergies === '',
  noConditions: conditions === '',
});

export function seedPatients(shop: Shop): Record<string, Patient[]> {
  const patients = [1, 2, 7].map((number) => {
    const customer = seededCustomer(shop, number);
    // `newPatient` spreads these fields over its defaults, so the fixed id replaces the random
    // one. The medical aid numbers run 400172901, 400172902 and 400172907, and differ from the one
    // a confirmation sets, which makes the change visible.
    const own = newPatient({
      id: seededId(number, 0),
      firstName: customer.firstName,
      lastName: customer.lastName,
      relationship: 'self',
      identity: { type: 'southafricanid', number: customer.idBookNumber },
      mobile: customer.mobile,
      allergiesAndConditions: declared('Penicillin', 'Asthma'),
      medicalAid: medicalAidOf(customer, `40017290${number}`),
    });
    // The own profile is passed on because the relatives take over its last name and mobile, and
    // one of them its medical aid.
    return [customer.uid, number === 7 ? [own, ...familyOf(shop, customer, own)] : [own]];
  });
  return Object.fromEntries(patients);
}

/** A child with a picture, a blocked patient, and one whose medical aid waits for the pharmacist. */
function familyOf(shop: Shop, customer: Customer, { lastName, mobile, medicalAid }: Patient): Patient[] {
  // The documents belong to the same customer as the patients, as `ownDocument` demands when they
  // are fetched.
  const save = (context: DocumentContext, fileName: string, drawing: string) =>
    saveDocument(shop, customer, { context, fileName, bytes: Buffer.from(drawing), type: 'image/svg+xml' });
  // Place 0 is taken by the own profile, so relatives start at 1. `as const` keeps 'other' and
  // 'southafricanid' as literal types, which `newPatient` requires.
  const relative = (place: number, firstName: string, number: string) =>
    ({
      id: seededId(7, place),
      firstName,
      lastName,
      relationship: 'other',
      identity: { type: 'southafricanid', number },
      mobile,
    }) as const;
  const card = drawnOnce('medical aid card', () => medicalAidCard(`Nomsa ${lastName}`));
  // The keys of the card become file names, in order: card-front.svg, then card-back.svg.
  const proofs = Object.entries(card).map(([side, drawing]) =>
    asSubmitted(save('profile-medical-aid', `card-${side}.svg`, drawing)),
  );
  // The first relative shares the medical aid object of the own profile. That works as long as a
  // confirmation replaces the object and does not change it in place. The last one starts with a
  // pending change but no scheduled job, so it stays pending until the pharmacist route confirms
  // it or a later change of this patient schedules the job.
  return [
    newPatient({
      ...relative(1, 'Lwazi', '1603125123083'),
      profilePictureURL: documentPath(save('profile-picture', 'lwazi.svg', childPortrait()).id),
      allergiesAndConditions: declared('Peanuts', ''),
      medicalAid,
    }),
    newPatient({
      ...relative(2, 'Bongani', '7311025087085'),
      allergiesAndConditions: declared('', 'High blood pressure'),
      blocked: true,
    }),
    newPatient({
      ...relative(3, 'Nomsa', '5104210142084'),
      allergiesAndConditions: declared('Aspirin', 'Type 2 diabetes, takes metformin'),
      pendingChanges: { profile: false, medicalAid: true, allergiesAndConditions: false, documents: proofs },
    }),
  ];
}

const DARK = '#212B36';
const WHITE = '#FFFFFF';

function childPortrait() {
  const shade = '#7F4D30';
  // Later shapes cover earlier ones, so the order matters: the head is painted over the neck and
  // ears, and the hair and eyes over the head. Pairs are symmetric about x = 150, the ears at 80
  // and 220, the eyes at 123 and 177.
  const parts = [
    rect(box(0, 0, 300, 300), '#BFE6F5'),
    path('M50 300c0-48 36-70 100-70s100 22 100 70z', '#E51F34'),
    path('M130 200h40v36a20 16 0 0 1-40 0z', shade),
    ...[80, 220].map((x) => circle(x, 150, 15, shade)),
    ellipse(150, 140, 70, 76, '#9A6240'),
    path('M79 134c-6-54 26-80 71-80s77 26 71 80c-8-26-22-38-71-38s-63 12-71 38z', DARK),
    ...[123, 177].map((x) => ellipse(x, 142, 7, 8, DARK)),
    line('M142 164q8 6 16 0', shade, 4),
    path('M124 178h52a26 21 0 0 1-52 0z', WHITE),
  ];
  return picture(300, 300, parts.join(''));
}

function medicalAidCard(member: string) {
  const green = '#1F6B52';
  // Paints the background, then the card, then the given parts on top.
  const side = (fill: string, ...parts: string[]) =>
    picture(640, 480, [rect(box(0, 0, 640, 480), '#D9CDBB'), rect(box(60, 76, 520, 328), fill, 24), ...parts].join(''));
  // The card spans x = 60 to 580. Text that starts at 100 and is at most 440 wide ends by 540,
  // which leaves a margin of 40 on both sides.
  const words = (fill: string, size: number, ...lines: [text: string, y: number][]) =>
    lines.map(([each, y]) => text(each, 100, y, { size, fill, align: 'left', maxWidth: 440 })).join('');
  return {
    front: side(
      green,
      circle(500, 330, 44, '#FFDC82'),
      words(WHITE, 44, ['Karoo Health', 160]),
      words(WHITE, 24, ['Family Saver', 200], [member, 320], ['610 482 937', 358]),
    ),
    back: side(
      WHITE,
      rect(box(60, 116, 520, 56), DARK),
      words(green, 24, ['Member 610 482 937', 240], [member, 280], ['Show this card at your pharmacy', 358]),
    ),
  };
}
