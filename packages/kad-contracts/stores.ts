/** The store directory of the identity gateway. */

export interface DayOpening {
  /** "Mon" to "Sun". */
  weekDay: string;
  open?: boolean | null;
  /** "HH:MM" */
  openingTime?: { value?: string | null } | null;
  closingTime?: { value?: string | null } | null;
}

/** A brand that trades at a site. */
export interface StoreBrandEntry {
  name: string;
  brand: string;
  tradingTimes?: { weekDayOpenings?: DayOpening[] | null } | null;
}

export interface StoreContact {
  /** "phone", "email" or "manager". */
  type: string;
  /** The text "null" stands for none too. */
  value: string | null;
}

/** A site: its main brand, and the others as `children`. */
export interface Store extends StoreBrandEntry {
  identifier: string | number;
  description?: string | null;
  children?: StoreBrandEntry[] | null;
  location?: {
    address?: { formattedAddress?: string | null } | null;
    /** Latitude first, unlike GeoJSON. */
    geolocation?: { geoJson?: { geometry?: { coordinates?: number[] | null } } } | null;
  } | null;
  contact?: StoreContact[] | null;
  facilities?: string[] | null;
  departments?: string[] | null;
  availableInStore?: string[] | null;
}

export interface Pamphlet {
  /** Of the brochure's page. */
  url: string;
  name: string;
  /** A path on the brand's web site. */
  imageUrl: string;
}

export interface StoresResponse {
  response?: { stores?: Store[] | null } | null;
}

export interface StoreResponse {
  response: Store;
}

export interface PamphletsResponse {
  response?: Pamphlet[] | null;
}
