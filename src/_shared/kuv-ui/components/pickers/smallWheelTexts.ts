/** The texts of wheels that share a row with others. */
export const smallWheelTexts = { chosen: 20, other: 16 };
