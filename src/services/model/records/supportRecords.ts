/** The contacts of the customer service. */
export interface AssistanceContacts {
  /** A lower-case country code; "aa" is the local customer service. */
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
  steps: readonly HelpStep[];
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

/** One step of a guide. The texts are in the person's language. */
export interface HelpStep {
  title: string;
  description: string;
  /** The address of its picture. */
  image?: string;
}

export interface SupportCategory {
  id: string;
  title: string;
  description: string;
}

export interface SupportCategories {
  categories: readonly SupportCategory[];
}

/** The guide of one category. */
export interface SupportSteps extends SupportCategory {
  image?: string;
  steps: readonly HelpStep[];
  tip?: string;
}

/** The list is empty if the model has no instructions of its own. */
export interface MaintenanceInstructions {
  instructions: readonly HelpStep[];
}

export interface Manuals {
  productCode: string;
  manuals: readonly { language: string; link: string }[];
}

export interface Remedy {
  /** Hexadecimal, as the appliance reports it. */
  errorCode: string;
  title: string;
  steps: readonly HelpStep[];
}

export interface Troubleshooting {
  applianceType?: string;
  remedies: readonly Remedy[];
}

/** An entry of the support list, which leads to a walkthrough. Its texts are keys. */
export interface SupportEntry {
  applianceType: string;
  title: string;
  description: string;
  detailsAction: { screen: string; navParams?: Record<string, unknown> };
}

export interface InstallerProfile {
  fullName?: string;
  company?: string;
  phoneNumber?: string;
  email?: string;
}
