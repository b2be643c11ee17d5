/** The dongles that connect inverters, by the text key of their name. */
export const DongleTypeEnum = {
  'IN.RESET.P1_3_DONGLE_NAME': 'tresk_1p_3p',
  'IN.RESET.P3_DONGLE_NAME': 'korbe_3p',
  'IN.RESET.P1_DONGLE_NAME': 'korbe_1p',
} as const;
export type DongleType = (typeof DongleTypeEnum)[keyof typeof DongleTypeEnum];

/** The text keys of the makers' names. */
export const dongleProviders = ['IN.RESET.TRESK', 'IN.RESET.KORBE'] as const;

/** The part of each dongle's name in the keys of pictures and texts. */
const names: Readonly<Record<DongleType, readonly [picture: string, text: string]>> = {
  tresk_1p_3p: ['1_3_DONGLE', 'P1_3_DONGLE'],
  korbe_3p: ['3P_DONGLE', 'P3_DONGLE'],
  korbe_1p: ['1P_DONGLE', 'P1_DONGLE'],
};

const STEPS = [1, 2, 3] as const;

/** The steps of a reset, each with its picture's key and its text key. */
export const resetSteps = (type: DongleType) =>
  STEPS.map((step) => {
    const [picture, text] = names[type];
    return { picture: `IN.RESET.${picture}_${step}`, description: `IN.RESET.${text}_${step}` };
  });

export const isDongleType = (type: string): type is DongleType => Object.hasOwn(names, type);
