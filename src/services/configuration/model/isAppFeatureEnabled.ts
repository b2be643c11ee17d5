/** Only the text "true" switches a feature on. */
export const isAppFeatureEnabled = (features: readonly { key?: string; value?: unknown }[] | undefined, key: string) =>
  features?.some((feature) => feature.key === key && feature.value === 'true') ?? false;
