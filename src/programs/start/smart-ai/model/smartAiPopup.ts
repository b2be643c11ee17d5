/** The key under which "Don't show this again" is stored for the explanation of smart drying. */
export const SMART_AI_POPUP = 'SmartAiTD';
