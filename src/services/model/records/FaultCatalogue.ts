/** A fault that an appliance can report. Its texts are keys. */
export interface FaultEntry {
  /** The value of its bit in `errors`: lower-case hexadecimal of at least two digits. */
  errorCode: string;
  title: string;
  description: string;
}

/** One list named "ALL", or for air conditioners a list for each category. */
export type FaultCatalogue = Readonly<Record<string, readonly FaultEntry[] | undefined>>;
