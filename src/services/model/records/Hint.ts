interface Targeted {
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
  /** ISO 8601, or a number of days. */
  createdAt: string | number;
  lastUpdate: string | number;
}

/** A tip for an appliance. Its texts are keys. */
export interface Hint extends Targeted {
  category: string;
  title: string;
  body: string;
  steps?: readonly unknown[] | string;
  multipleCards?: boolean | string;
  sortOrder?: number;
}

export interface HintCategory extends Targeted {
  code: string;
  title: string;
  description?: string;
}
