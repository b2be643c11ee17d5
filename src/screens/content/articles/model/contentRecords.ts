import type { Tag } from './Article';

/** A content whose fields its editors name. */
export interface ContentRecord {
  id: string;
  date: string;
  titleId: string;
  [field: string]: unknown;
}

/** An energy provider's promotion, or one of the cards that it links. */
export interface CardOrPromo extends ContentRecord {
  images: string[];
  cards: number[];
  title?: string;
  description?: string;
  status?: string;
  link?: string;
  buttonText?: string;
}

export interface PetEncyclopediaCategory {
  id: string;
  timelineImages: string[];
  isPetCategory: true;
  tag: Tag[];
  title?: string;
  description?: string;
  [field: string]: unknown;
}

export interface PromoPartner {
  partnerId: string;
  partnerName: string;
  partnerCategory: string;
  partnerImage: string;
}

export interface TopicFilter {
  id: number;
  name: string;
  /** Whether it's selected. */
  value?: boolean;
}
