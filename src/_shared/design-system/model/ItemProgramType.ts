export const ItemProgramType = {
  /** Offers an action. */
  PROMOTION: 'promotion',
  /** Stands out with a picture. */
  HIGHLIGHT: 'highlight',
} as const;

export type ItemProgramType = (typeof ItemProgramType)[keyof typeof ItemProgramType];
