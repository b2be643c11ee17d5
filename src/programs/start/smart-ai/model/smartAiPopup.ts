/** The mark of a person who no longer wants smart drying explained: their switch then just switches. */
export const SMART_AI_POPUP = 'SmartAiTD';
