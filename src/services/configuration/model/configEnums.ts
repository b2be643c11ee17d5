/** Whether an appliance starts by itself when energy is cheap or home-made. */
export const ToggleFeature = { ENABLE: 'enable', DISABLE: 'disable' } as const;
export type ToggleFeature = (typeof ToggleFeature)[keyof typeof ToggleFeature];

/**
 * Energy providers by their names, with which news and assets are marked too. The services may spell them in other
 * letters: `isProvider` compares them.
 */
export const ProviderType = {
  EDF: 'EDF',
  EDISON: 'Edison',
  IBERDROLA: 'IBERDROLA',
  OCTOPUS: 'OCTOPUS',
  OSTROM: 'OSTROM',
  SMARTDHOME: 'SMARTDHOME',
  TATE: 'TATE',
  VELTRANO: 'VELTRANO',
} as const;
export type ProviderType = (typeof ProviderType)[keyof typeof ProviderType];

export const isProvider = (name: string | undefined, ...providers: readonly string[]) =>
  providers.some((provider) => provider.toUpperCase() === name?.toUpperCase());

/** Smart-solar providers that the provider list treats in their own way. */
export const SmartSolarProviders = { EDF: 'EDF' } as const;

/** Compared without regard to letter case. */
export const EnergyProviderCategory = {
  SMARTSOLAR: 'SMARTSOLAR',
  SMARTTARIFF: 'SMARTTARIFF',
  SMARTTARIFFPLUS: 'SMARTTARIFFPLUS',
} as const;
export type EnergyProviderCategory = (typeof EnergyProviderCategory)[keyof typeof EnergyProviderCategory];

/** In the order of a week's day numbers: Monday is 0. */
export const DaysWeek = {
  MONDAY: 'MONDAY',
  TUESDAY: 'TUESDAY',
  WEDNESDAY: 'WEDNESDAY',
  THURSDAY: 'THURSDAY',
  FRIDAY: 'FRIDAY',
  SATURDAY: 'SATURDAY',
  SUNDAY: 'SUNDAY',
} as const;
export type DaysWeek = keyof typeof DaysWeek;

/** How many indoor units hang on one outdoor unit of an air conditioner. */
export const UnitConfiguration = { OneToOne: '1_TO_1', OneToTwo: '1_TO_2', OneToN: '1_TO_N' } as const;
export type UnitConfiguration = (typeof UnitConfiguration)[keyof typeof UnitConfiguration];

/** Families of articles, each with the key under which the cloud lists its languages. */
export const AvailableArticleLanguagesKey = {
  PET: 'pet-available-languages',
  CAMPAIGNS: 'campaigns-available-languages',
} as const;
export type AvailableArticleLanguagesKey = keyof typeof AvailableArticleLanguagesKey;

export const ElectronicDeviceDeviceType = { COOKING_PROBE: 'COOKING_PROBE' } as const;
export type ElectronicDeviceDeviceType = keyof typeof ElectronicDeviceDeviceType;

/** Who asks to monitor an appliance from a distance. */
export const RemoteMonitoringCardType = {
  STANDARD: 'STANDARD',
  DEALER: 'DEALER',
  IPER_INSTALLER: 'IPER_INSTALLER',
  SUPER_INSTALLER: 'SUPER_INSTALLER',
} as const;
export type RemoteMonitoringCardType = keyof typeof RemoteMonitoringCardType;

export const RemoteMonitoringStatus = { AUTHORIZED: 'AUTHORIZED', CANCELED: 'CANCELED' } as const;
export type RemoteMonitoringStatus = keyof typeof RemoteMonitoringStatus;

/** The one support case that is a plain switch and has no address. */
export const SupportByEmailType = { SUPPORT_APPLIANCE_OFFLINE: 'SUPPORT_APPLIANCE_OFFLINE' } as const;
