/** Whom to call or write to. */
export interface AssistanceContacts {
  /** In small letters; "aa" stands for the local assistance. */
  country: string;
  phone?: string;
  /** A page for chats or messages. */
  link?: string;
  isMultipleRecord?: boolean;
  multipleRecords?: readonly { phone?: string; link?: string }[];
}

export interface VideoTutorial {
  title: string;
  photo: string;
  link: string;
}

/** Its texts are keys. */
export interface HelpTutorial {
  title: string;
  description: string;
  steps: readonly unknown[];
}

export interface TroubleshootingQuery {
  applianceType?: string;
  brand?: string;
  applianceModel?: string;
  lang?: string;
  errorCode?: string;
  tankType?: string;
  dryingTechnology?: string;
  platform?: string;
}
