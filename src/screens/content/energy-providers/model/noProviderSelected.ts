/** The stored value if the person has stated that they have no provider. */
export const noProviderSelected = 'PLACEHOLDER_NO_PROVIDER_SELECTED';
