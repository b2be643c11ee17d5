/** A field of a structured content. */
export interface ContentField {
  name: string;
  contentFieldValue?: {
    data?: string;
    image?: { contentUrl: string };
    structuredContentLink?: { id: number };
  };
  nestedContentFields?: readonly ContentField[];
}

export interface StructuredContent {
  id: number;
  key?: string;
  title: string;
  /** ISO 8601. */
  datePublished?: string;
  availableLanguages?: readonly string[];
  contentFields: readonly ContentField[];
  taxonomyCategoryBriefs?: readonly { taxonomyCategoryId: number; taxonomyCategoryName: string }[];
}

/** A page of the content management system, in its published format. */
export interface CmsPage {
  items: readonly StructuredContent[];
  page?: number;
  lastPage?: number;
}
