/*
 * Schemas that several routes can share for their bodies and queries. Those for queries first turn
 * text into numbers, truth values or lists, and then apply the same limits as the others. Text for
 * a number must not be empty, since `Number('')` would pass as 0.
 */
import * as v from 'valibot';

export const text = v.pipe(v.string(), v.nonEmpty());

export const integer = (min = 0, max = Number.MAX_SAFE_INTEGER) =>
  v.pipe(v.number(), v.integer(), v.minValue(min), v.maxValue(max));

/** National numbers become international ones. */
export const internationalNumber = (number: string) => number.replace(/^0(?=\d{9}$)/, '+27');

/**
 * The change comes before the check: 0820000001 becomes +27820000001 and passes, while a number
 * without a plus that is not national fails.
 */
export const mobile = v.pipe(v.string(), v.transform(internationalNumber), v.regex(/^\+\d{7,15}$/, 'No mobile number'));

export const email = v.pipe(v.string(), v.trim(), v.regex(/^\S+@\S+\.\S+$/, 'No e-mail address'));

export const coordinates = v.object({
  latitude: v.pipe(v.number(), v.minValue(-90), v.maxValue(90)),
  longitude: v.pipe(v.number(), v.minValue(-180), v.maxValue(180)),
});

export const serviceOption = v.picklist([
  'sixty-min-delivery',
  'one-day-delivery',
  'one-day-collection',
  'one-day-backorder',
  'all-deliveries',
  'digital',
]);

export const storeContexts = v.array(v.object({ storeId: text, serviceOptionIds: v.optional(v.array(serviceOption)) }));

// The values of a query arrive as text.

export const queryInteger = (min = 0) => v.pipe(text, v.transform(Number), integer(min));

/** "latitude,longitude" */
export const queryCoordinates = v.pipe(
  text,
  v.transform((pair) => {
    // A missing half becomes NaN, which the number check of `coordinates` refuses.
    const [latitude = Number.NaN, longitude = Number.NaN] = pair.split(',').map(Number.parseFloat);
    return { latitude, longitude };
  }),
  coordinates,
);

/**
 * The text is compared, because `Boolean('false')` would be true.
 */
export const queryBoolean = v.pipe(
  v.picklist(['true', 'false']),
  v.transform((value) => value === 'true'),
);

/** "a,b,c" */
export const queryList = v.pipe(
  v.string(),
  v.transform((list) => list.split(',').filter(Boolean)),
);
