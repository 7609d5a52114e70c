/*
 * Expands a compact table into contacts with the fields the app reads from a phone. Numbers pass
 * through exactly as typed, spaces included, so local and international forms occur side by side.
 * The id is the row's place counted from 1, so a row inserted in the middle changes the id of each
 * one after it.
 */
import type { PhoneContact } from './types';

/**
 * Two names, then any count of numbers. Some rows are awkward on purpose of coverage: one has no
 * name, and two share a name and a number, written once with 0 and once with +27.
 */
const PEOPLE: [givenName: string, familyName: string, ...numbers: string[]][] = [
  ['Naledi', 'Mokoena', '082 000 0001'],
  ['Pieter', 'Fourie', '082 000 0002'],
  ['Thandi', 'Nkosi', '082 000 0007'],
  ['Amahle', 'Cele', '083 555 0101', '+27 71 555 0102'],
  ['Ben', 'Abrahams', '084 555 0103'],
  ['Ben', 'Abrahams', '+27 84 555 0103'],
  ['', '', '072 555 0104'],
  ['Alice', 'Whitfield', '+44 7700 900123'],
  ['Carmen', 'Petersen', '076 555 0105'],
  ['Dad', '', '082 555 0106'],
  ['Dineo', 'Maseko', '079 555 0107'],
  ['Ebrahim', 'Salie', '061 555 0108'],
  ['Francois', 'du Toit', '083 555 0109'],
  ['Grace', 'Moyo', '073 555 0110'],
  ['Hlengiwe', 'Ngcobo', '074 555 0111'],
  ['Imran', 'Patel', '084 555 0112'],
  ['Jabu', 'Sithole', '078 555 0113'],
  ['Kirsten', 'Meyer', '082 555 0114'],
  ['Lwazi', 'Gumede', '065 555 0115'],
  ['Mom', '', '082 555 0116'],
  ['Mpho', 'Radebe', '071 555 0117'],
  ['Nadia', 'Hendricks', '072 555 0118'],
  ['Olwethu', 'Jali', '063 555 0119'],
  ['Priya', 'Govender', '083 555 0120'],
  ['Refilwe', 'Modise', '076 555 0121'],
  ['Stefan', 'van Rensburg', '082 555 0122'],
  ['Tumi', 'Lekota', '081 555 0123'],
  ['Unathi', 'Mbeki', '073 555 0124'],
  ['Wesley', 'Adams', '084 555 0125'],
  ['Yolanda', 'Smit', '079 555 0126'],
];

/** Made up, for where there is no phone, and as untidy as a real one. The first three are customers of the local shop. */
export const addressBook: PhoneContact[] = PEOPLE.map(([givenName, familyName, ...numbers], index) => ({
  id: String(index + 1),
  givenName,
  familyName,
  numbers,
}));
