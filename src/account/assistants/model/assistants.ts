/** Voice assistants that the account can be linked with, each with its guide and the picture of its card. */
export const assistants = {
  alexa: { name: 'Alexa', route: 'AmazonSmartAssistant', asset: 'ASSISTANTS.ALEXA' },
  google: { name: 'Google Assistant', route: 'GoogleSmartAssistant', asset: 'ASSISTANTS.GOOGLE' },
  alisa: { name: 'Alisa', route: 'AlisaSmartAssistantTutorial', asset: 'ASSISTANTS.ALISA' },
} as const;

export type Assistant = keyof typeof assistants;

export const assistantNames = Object.keys(assistants) as Assistant[];

/**
 * How Alexa's app asks for the link when the person begins there: the maker's sign-in hands its request on by a link to
 * the app. Anybody can write such a link.
 */
export interface AlexaRequest {
  client_id: string;
  redirect_uri: string;
  /** Alexa's own mark, which it wants back. */
  request_state: string;
}
