/** The values are what the store directory sends. */

export const StoreBrand = {
  BRINDLE_HYPER: 'BRINDLE_HYPER',
  CURAVO: 'CURAVO',
  BRINDLE_VINTRY: 'BRINDLE_VINTRY',
  BRINDLE_TINYTOT: 'BRINDLE_TINYTOT',
  BRINDLE: 'BRINDLE',
  BRINDLE_OUTDOOR: 'BRINDLE_OUTDOOR',
  BRINDLE_FOODS: 'BRINDLE_FOODS',
  HEARTHWAY: 'HEARTHWAY',
} as const;

/** The counters and badges that a store may list. */
export const AvailableStores = {
  PARTNER_COUNTER_A: 'Larkspur',
  PARTNER_COUNTER_B: 'Quillon',
  PARTNER_COUNTER_C: 'Mossbank',
  TIXORA: 'Tixora',
  VEGAN: 'Vegan',
  HALAAL_BAKERY: 'Halaal Bakery',
  VEGETARIAN: 'Vegetarian',
  KOSHER: 'Kosher',
  ORGANIC: 'Organic',
  HALAAL_DELI: 'Halaal Deli',
} as const;

/**
 * Values are three-letter English names, so a full name such as "Monday" matches none of them. as
 * const keeps them literal, which lets a union type be derived.
 */
export const Days = {
  MONDAY: 'Mon',
  TUESDAY: 'Tue',
  WEDNESDAY: 'Wed',
  THURSDAY: 'Thu',
  FRIDAY: 'Fri',
  SATURDAY: 'Sat',
  SUNDAY: 'Sun',
} as const;

/**
 * Here the values are lower case while the keys are not, so compare with ContactType.PHONE, not
 * with the text "PHONE".
 */
export const ContactType = { PHONE: 'phone', EMAIL: 'email', MANAGER: 'manager' } as const;
