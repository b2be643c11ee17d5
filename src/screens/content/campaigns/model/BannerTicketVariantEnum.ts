/** The layout of a ticket: a large title, or a title with a button. */
export const BannerTicketVariantEnum = { BIG_TEXT: 'big-text', WITH_BUTTON: 'with-button' } as const;
export type BannerTicketVariantEnum = (typeof BannerTicketVariantEnum)[keyof typeof BannerTicketVariantEnum];
