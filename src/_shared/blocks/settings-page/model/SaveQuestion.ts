/** Texts are keys. */
export interface SaveQuestion {
  title: string;
  description: string;
  confirmLabel?: string;
  cancelLabel?: string;
  /** The other answer puts the appliance's own values back. */
  isCancelReset?: boolean;
}
