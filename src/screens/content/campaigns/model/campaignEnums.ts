/**
 * Names the appliance types of campaigns, the manager fields that lists are sorted by, and the
 * screens of pet campaigns.
 */
export const CampaignApplianceType = { WC: 'WC', PET: 'PET', REF: 'REF' } as const;

/** The fields by which lists are ordered. */
export const CampaignSectionPriorityParam = {
  EXPLORE: 'campaignExplorePriority',
  FEATURE: 'campaignFeaturedPriority',
  MANAGER: 'campaignOrder',
  WINELIST: 'campaignWinelistPriority',
} as const;

/**
 * Values can differ from their keys, such as 'Dashboard' for `PET_DASHBOARD`, so use the constant
 * and not its key.
 */
export const PetCampaignScreen = { PET_TASKS: 'PetTasks', PET_DASHBOARD: 'Dashboard', E_STORE: 'EStore' } as const;
export type PetCampaignScreen = (typeof PetCampaignScreen)[keyof typeof PetCampaignScreen];
