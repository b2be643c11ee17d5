/** The grounds of a message box, as names of colours. */
export const InfoBoxType = { GREY: 'cararra', LIGHT_BLUE: 'jaggedIce' } as const;
export type InfoBoxType = (typeof InfoBoxType)[keyof typeof InfoBoxType];
