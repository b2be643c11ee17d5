/** The background colours of a message box. */
export const InfoBoxType = { GREY: 'cararra', LIGHT_BLUE: 'jaggedIce' } as const;
export type InfoBoxType = (typeof InfoBoxType)[keyof typeof InfoBoxType];
