/*
 * Builds the gazetteer once, when the module loads: each suburb row is crossed with each street
 * name, and plotNear moves the resulting point to a plot beside a street. Ids and house numbers
 * are computed from the row and column, so they are the same on each start. The address text and
 * the distance function below serve the lookups made on this list.
 */
import type { Coordinates } from 'kad-contracts/common';
import { plotNear } from './plots';

export interface Place {
  /**
   * Depends on the position in both lists: adding a suburb at the end keeps the existing ids,
   * while adding a street renumbers those of later suburbs.
   */
  id: string;
  streetNumber: string;
  street: string;
  suburb: string;
  city: string;
  province: string;
  postalCode: string;
  point: Coordinates;
}

/** Real suburbs; the streets below are invented. */
const suburbs = `
Sea Point|Cape Town|Western Cape|8005|-33.9167|18.3876
Gardens|Cape Town|Western Cape|8001|-33.9363|18.4126
Woodstock|Cape Town|Western Cape|7925|-33.9282|18.4460
Observatory|Cape Town|Western Cape|7925|-33.9379|18.4713
Claremont|Cape Town|Western Cape|7708|-33.9806|18.4653
Rondebosch|Cape Town|Western Cape|7700|-33.9636|18.4764
Wynberg|Cape Town|Western Cape|7800|-34.0043|18.4682
Muizenberg|Cape Town|Western Cape|7945|-34.1050|18.4690
Table View|Cape Town|Western Cape|7441|-33.8236|18.4899
Durbanville|Cape Town|Western Cape|7550|-33.8323|18.6474
Rosebank|Johannesburg|Gauteng|2196|-26.1455|28.0416
Parkhurst|Johannesburg|Gauteng|2193|-26.1388|28.0163
Melville|Johannesburg|Gauteng|2092|-26.1752|28.0069
Sandton|Johannesburg|Gauteng|2196|-26.1076|28.0567
Randburg|Johannesburg|Gauteng|2194|-26.0936|28.0064
Bryanston|Johannesburg|Gauteng|2191|-26.0603|28.0287
Soweto|Johannesburg|Gauteng|1804|-26.2485|27.8540
Bedfordview|Johannesburg|Gauteng|2007|-26.1793|28.1363
Umhlanga|Durban|KwaZulu-Natal|4319|-29.7276|31.0847
Morningside|Durban|KwaZulu-Natal|4001|-29.8276|31.0094
Glenwood|Durban|KwaZulu-Natal|4001|-29.8686|30.9906
Berea|Durban|KwaZulu-Natal|4001|-29.8497|30.9936
Westville|Durban|KwaZulu-Natal|3629|-29.8366|30.9305
Chatsworth|Durban|KwaZulu-Natal|4092|-29.9087|30.8811
Upington Central|Upington|Northern Cape|8801|-28.4478|21.2561
Knysna Central|Knysna|Western Cape|6571|-34.0363|23.0471
Paarl Central|Paarl|Western Cape|7646|-33.7342|18.9621
Worcester Central|Worcester|Western Cape|6850|-33.6465|19.4485`;

const streets = [
  'Keurboom Street',
  'Sunbird Avenue',
  'Lantern Road',
  'Old Quarry Lane',
  'Protea Close',
  'Harbour View Road',
];

/**
 * For example, Lantern Road in Gardens has row 1 and column 2: its id is place-9 (6 + 2 + 1), its
 * number 32 (3 + 29), and its point starts 0.004 degrees north of the suburb's.
 */
export const places: Place[] = suburbs
  .trim()
  .split('\n')
  .flatMap((line, row) => {
    const [suburb = '', city = '', province = '', postalCode = '', latitude, longitude] = line.split('|');
    return streets.map((street, column) => ({
      id: `place-${row * streets.length + column + 1}`,
      streetNumber: String(3 + ((row * 7 + column * 11) % 90)),
      street,
      suburb,
      city,
      province,
      postalCode,
      // Some two hundred metres apart, around the middle of the suburb.
      point: plotNear({
        latitude: Number(latitude) + (column % 3) * 0.002,
        longitude: Number(longitude) + Math.floor(column / 3) * 0.002,
      }),
    }));
  });

/**
 * Searches match against this text, so a word that occurs only in the province finds nothing.
 */
export const fullAddressOf = ({ streetNumber, street, suburb, city, postalCode }: Place) =>
  `${streetNumber} ${street}, ${suburb}, ${city}, ${postalCode}, South Africa`;

/** Kilometres between two points; good enough within one country. */
export function distance(from: Coordinates, to: Coordinates): number {
  const north = (to.latitude - from.latitude) * 111.2;
  // A degree of longitude shrinks with the cosine of the latitude: at 34 degrees south it is about
  // 92 km instead of 111.2.
  const east = (to.longitude - from.longitude) * 111.2 * Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot(north, east);
}
