import type { Coordinates } from 'kad-contracts/common';
import type { Store, StoreBrandEntry } from 'kad-contracts/stores';
import { stores } from '../catalogue/stores';
import { distance, places } from '../maps/places';

export interface Site {
  store: Store;
  point: Coordinates;
  /** The folders of its leaflets on the web site. */
  leaflets: string[];
}

/** Each brand's name, and its hours on weekdays, Saturdays and Sundays. */
const brands = {
  BRINDLE: ['Brindle', '08:00-20:00', '08:00-20:00', '08:00-20:00'],
  BRINDLE_HYPER: ['Brindle Hyper', '08:00-21:00', '08:00-21:00', '08:00-19:00'],
  BRINDLE_FOODS: ['Brindle Foods', '07:00-22:00', '07:00-22:00', '07:00-21:00'],
  BRINDLE_OUTDOOR: ['Brindle Outdoor', '09:00-18:00', '08:00-17:00', '09:00-14:00'],
  BRINDLE_VINTRY: ['Vintry', '09:00-20:00', '09:00-17:00', 'closed'],
  BRINDLE_TINYTOT: ['Tinytot', '09:00-18:00', '09:00-17:00', '09:00-15:00'],
  CURAVO: ['Curavo', '08:00-18:00', '08:00-17:00', '09:00-17:00'],
  HEARTHWAY: ['Hearthway', '09:00-18:00', '09:00-17:00', '10:00-14:00'],
  PAWLAB: ['Pawlab', '09:00-18:00', '09:00-17:00', '09:00-15:00'],
  null: ['Kiosk', '08:00-18:00', '08:00-17:00', '09:00-13:00'],
} as const;

type Brand = keyof typeof brands;

function tradingTimesOf(brand: Brand): StoreBrandEntry['tradingTimes'] {
  const [, weekdays, saturday, sunday] = brands[brand];
  const week = {
    Mon: weekdays,
    Tue: weekdays,
    Wed: weekdays,
    Thu: weekdays,
    Fri: weekdays,
    Sat: saturday,
    Sun: sunday,
  };
  return {
    weekDayOpenings: Object.entries(week).map(([weekDay, hours]) => {
      const open = hours !== 'closed';
      const [opening, closing] = open ? hours.split('-') : ['00:00', '00:00'];
      return { weekDay, open, openingTime: { value: opening }, closingTime: { value: closing } };
    }),
  };
}

interface Format {
  children: Brand[];
  description: string;
  facilities: string[];
  departments: string[];
  availableInStore: string[];
  leaflets: string[];
}

const formats = {
  BRINDLE: {
    children: ['BRINDLE_VINTRY', 'CURAVO', 'PAWLAB'],
    description: 'Bread from our own ovens all day, a butcher who cuts to order, and free parking for the first hour.',
    facilities: ['Free parking', 'Wheelchair access', 'Cash at the till', 'Recycling point'],
    departments: ['Bakery', 'Butchery', 'Deli', 'Fruit & vegetables', 'Flowers'],
    availableInStore: ['Larkspur', 'Tixora', 'Vegan', 'Halaal Bakery', 'Organic', 'Key Cutting'],
    leaflets: ['weekly-specials', 'braai-season', 'breakfast-club'],
  },
  BRINDLE_HYPER: {
    children: ['BRINDLE_VINTRY', 'BRINDLE_TINYTOT', 'CURAVO', 'HEARTHWAY', 'null'],
    description: 'Groceries, appliances, furniture and all for the garden, under one roof.',
    facilities: ['Covered parking', 'Wheelchair access', 'Baby changing room', 'Order collection'],
    departments: ['Appliances', 'Bakery', 'Butchery', 'Garden', 'Toys'],
    availableInStore: ['Larkspur', 'Quillon', 'Mossbank', 'Vegetarian', 'Kosher', 'Halaal Deli'],
    leaflets: ['weekly-specials', 'braai-season', 'breakfast-club', 'the-big-clean'],
  },
  BRINDLE_FOODS: {
    children: [],
    description: 'A small store for tonight’s supper, open early and late.',
    facilities: ['Coffee bar', 'Wheelchair access'],
    departments: ['Bakery', 'Ready meals'],
    availableInStore: ['Vegan', 'Vegetarian', 'Organic'],
    leaflets: ['breakfast-club'],
  },
  BRINDLE_VINTRY: {
    children: [],
    description: 'Wine from the Cape, beer and spirits. Not for sale to anyone under 18.',
    facilities: ['Free parking', 'Bottle returns'],
    departments: ['Wine', 'Beer', 'Spirits'],
    availableInStore: [],
    leaflets: ['braai-season'],
  },
} satisfies Partial<Record<Brand, Format>>;

const MANAGERS = ['Lindiwe Dube', 'Pieter Marais', 'Farah Isaacs', 'Sipho Ndlovu', 'Anita Pillay'];
const AREA_CODES: Record<string, string> = { Gauteng: '011', 'KwaZulu-Natal': '031' };

function site(identifier: string, name: string, brand: keyof typeof formats, point: Coordinates): Site {
  const { children, leaflets, ...details } = formats[brand];
  const [nearest] = places.toSorted((one, other) => distance(point, one.point) - distance(point, other.point));
  const { suburb = '', city = '', province = '' } = nearest ?? {};
  const number = Number(identifier);
  const phone = (line: number) => ({ type: 'phone', value: `${AREA_CODES[province] ?? '021'} 555 ${number + line}` });
  const coordinates = [point.latitude, point.longitude].map((degrees) => Number(degrees.toFixed(5)));
  const store: Store = {
    identifier,
    name,
    brand,
    tradingTimes: tradingTimesOf(brand),
    children: children.map((child) => ({
      name: `${brands[child][0]} ${suburb}`,
      brand: child,
      tradingTimes: tradingTimesOf(child),
    })),
    location: {
      address: { formattedAddress: `${(number % 89) + 2} Market Street, ${suburb}, ${city}` },
      geolocation: { geoJson: { geometry: { coordinates } } },
    },
    contact: [
      { type: 'manager', value: brand === 'BRINDLE_FOODS' ? 'null' : (MANAGERS[number % MANAGERS.length] ?? null) },
      phone(0),
      ...(brand === 'BRINDLE_HYPER' ? [phone(1)] : []),
      { type: 'email', value: `store${identifier}@brindle.example` },
    ],
    ...details,
  };
  return { store, point, leaflets };
}

const delivering = stores.map(({ storeId, name, coords, isLiquorStore, serviceOptionIds }) => {
  const grocer = serviceOptionIds.includes('one-day-delivery') ? 'BRINDLE_HYPER' : 'BRINDLE';
  return site(storeId, name, isLiquorStore ? 'BRINDLE_VINTRY' : grocer, coords);
});

/** Newly opened: the directory holds little more than its name and place. */
const outdoor: Site = {
  store: {
    identifier: '5101',
    name: 'Brindle Outdoor Woodstock',
    brand: 'BRINDLE_OUTDOOR',
    tradingTimes: tradingTimesOf('BRINDLE_OUTDOOR'),
    location: {
      address: { formattedAddress: '7 Foundry Yard, Woodstock, Cape Town' },
      geolocation: { geoJson: { geometry: { coordinates: [-33.927, 18.449] } } },
    },
  },
  point: { latitude: -33.927, longitude: 18.449 },
  leaflets: [],
};

export const sites: Site[] = [
  ...delivering,
  site('4101', 'Brindle Foods Sea Point', 'BRINDLE_FOODS', { latitude: -33.914, longitude: 18.3905 }),
  site('4201', 'Brindle Foods Parkhurst', 'BRINDLE_FOODS', { latitude: -26.136, longitude: 28.019 }),
  outdoor,
];
