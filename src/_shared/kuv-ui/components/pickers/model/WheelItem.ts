/** One line of a wheel. */
export interface WheelItem<Value = number> {
  label: string;
  value: Value;
  /** What is read out where the label alone doesn't tell. */
  spoken?: string;
}
