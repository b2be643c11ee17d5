export interface Targeted {
  id: string;
  PK: string;
  SK: string;
  applianceType?: string;
  /** Whom it's for; without any it's for all. */
  brand?: readonly string[] | string;
  series?: readonly string[] | string;
  seriesVersion?: readonly string[] | null;
  connectivity?: readonly string[];
  imagePath?: string;
  isNew?: boolean;
  /** ISO 8601, or a number of days. */
  createdAt: string | number;
  lastUpdate: string | number;
}

/** One step of a hint. Its texts are keys. */
export interface HintStep {
  title?: string;
  description?: string;
  warningText?: string;
  imagePath?: string;
  linkVideo?: string;
}

/** A tip for an appliance. Its texts are keys. */
export interface Hint extends Targeted {
  category: string;
  title: string;
  body?: string;
  thumbnailImage?: string;
  pictureAbove?: string;
  /** Older hints have a text here, which means none. */
  steps?: readonly HintStep[] | string;
  multipleCards?: boolean | string;
  sortOrder?: number;
}

export interface HintCategory extends Targeted {
  code: string;
  title: string;
  description?: string;
  hasNewItems?: boolean;
  /** Of a troubleshooting category that is for one model only. */
  applianceModel?: string;
}
