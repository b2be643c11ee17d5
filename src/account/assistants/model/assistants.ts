/** Voice assistants that the account can be linked with, each with its guide and the picture of its card. */
export const assistants = {
  alexa: { name: 'Alexa', route: 'AmazonSmartAssistant', asset: 'ASSISTANTS.ALEXA' },
  google: { name: 'Google Assistant', route: 'GoogleSmartAssistant', asset: 'ASSISTANTS.GOOGLE' },
  alisa: { name: 'Alisa', route: 'AlisaSmartAssistantTutorial', asset: 'ASSISTANTS.ALISA' },
} as const;

export type Assistant = keyof typeof assistants;

export const assistantNames = Object.keys(assistants) as Assistant[];

/**
 * The parameters of a request to link the account that starts in Alexa's app: the maker's sign-in passes them on in a
 * link to this app. Anybody can write such a link, so they aren't trustworthy.
 */
export interface AlexaRequest {
  client_id: string;
  redirect_uri: string;
  /** An opaque value of Alexa, which has to be returned unchanged. */
  request_state: string;
}
