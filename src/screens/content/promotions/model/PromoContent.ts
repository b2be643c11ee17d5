/** Texts and addresses of pictures, by the names of their fields. */
export type PromoContent = Readonly<Record<string, string | undefined>>;
