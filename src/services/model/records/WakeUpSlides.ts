export interface WakeUpStep {
  step_title?: string;
  step_subtitle?: string;
  description?: string;
  image_path?: string;
  /** Seconds that the appliance needs before the next step. */
  delay?: number;
}

/** Instructions for starting an appliance's pairing mode, from the content management system. */
export interface WakeUpSlides {
  title?: string;
  description?: string;
  phases?: { type?: string; steps?: WakeUpStep[] }[];
}

export interface WakeUpQuery {
  reset_gesture?: boolean;
  update_credentials?: boolean;
  easy_enrollment?: boolean;
  standard_enrollment?: boolean;
  applianceType?: string;
  series?: string;
  serialNumber?: string;
}
