/** What links may name in place of a series. */
export const DeepLinkApplianceAttribute = {
  /** Washing machines that work inside the detergent-tank pass. */
  vesko: 'vesko',
} as const;
