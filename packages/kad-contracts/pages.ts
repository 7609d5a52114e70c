export type PageLink =
  | { linkType: 'dynamic-product-query'; productFilterId: string }
  | { linkType: 'kudo-savings'; kudoSavingsPromotion: string }
  | { linkType: 'screen'; screenId: string };

interface Titled {
  displayName?: string;
  displayNameFontColor?: string;
  showDisplayName?: boolean;
}

export interface PageComponent extends Titled {
  id: string;
  name?: string;
  componentTypeId?: string;
  screenId?: string;
  imageId?: string;
  link?: PageLink;
}

export interface PageSection extends Titled {
  id: string;
  componentTypeId: string;
  viewAll?: boolean;
  componentsToShow?: number;
  components?: PageComponent[];
}

/** A merchandised page. */
export interface Page extends Titled {
  name: string;
  imageId?: string;
  sections: PageSection[];
}

export interface PageResponse {
  item?: { screen?: Page; hasMoreSections?: boolean };
}

export interface PopUpsResponse {
  popUps?: { id: string }[];
}
