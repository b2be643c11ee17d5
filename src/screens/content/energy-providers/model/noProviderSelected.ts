/** Stands for the provider of somebody who has said that they have none. */
export const noProviderSelected = 'PLACEHOLDER_NO_PROVIDER_SELECTED';
