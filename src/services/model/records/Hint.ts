export interface Targeted {
  id: string;
  PK: string;
  SK: string;
  applianceType?: string;
  /** The appliances that it's for. Missing values match all. */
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
  /** A string in older hints, which counts as no steps. */
  steps?: readonly HintStep[] | string;
  multipleCards?: boolean | string;
  sortOrder?: number;
}

export interface HintCategory extends Targeted {
  code: string;
  title: string;
  description?: string;
  hasNewItems?: boolean;
  /** Only set for a troubleshooting category of a single model. */
  applianceModel?: string;
}
