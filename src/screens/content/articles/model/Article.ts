import type { ArticleContentType, InformationalMediaType } from './contentEnums';

export interface Tag {
  id?: number;
  name: string;
}

/** Refers to a picture in the article's body, by its index from 0. */
interface OfPicture {
  index: number;
}

export interface ImageCredit extends OfPicture {
  /** Among slides, the one that it's about. */
  carouselIndex?: number;
  caption?: string;
  origin?: string;
}

export interface ImageHeight extends OfPicture {
  height: number | string;
}

export interface ImageVideoLink extends OfPicture {
  link: string;
}

export interface ImageSlide extends OfPicture {
  image: string;
}

export interface Article {
  id: string;
  /** ISO 8601. */
  date: string;
  /** What its editors call it, in every language. */
  titleId: string;
  title: string;
  description: string;
  /** Markdown. */
  articleContent: string;
  /** The first is its card's. */
  timelineImages: readonly string[];
  tag: readonly Tag[];
  metaTag: readonly string[];
  contentType: ArticleContentType | null;
  mediaType: InformationalMediaType | null;
  videoLink: string;
  partnerLink: string;
  partnerText: string;
  /** The service that the linked page of energy providers is filtered by. */
  liferayCategory?: string;
  article_main_images_informations: readonly ImageCredit[];
  article_content_images_informations: readonly ImageCredit[];
  article_media_video_link: readonly ImageVideoLink[];
  article_media_carousel: readonly ImageSlide[];
  article_media_height: readonly ImageHeight[];
  isFavorite?: boolean;
}
