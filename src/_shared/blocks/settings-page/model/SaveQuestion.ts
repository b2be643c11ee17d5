/** All texts are text keys. */
export interface SaveQuestion {
  title: string;
  description: string;
  confirmLabel?: string;
  cancelLabel?: string;
  /** Cancelling resets the draft to the appliance's current values. */
  isCancelReset?: boolean;
}
