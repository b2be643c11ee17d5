/** The ids of the content types, as JSON. They differ between installations of the content management system. */
const ids = JSON.parse(process.env.EXPO_PUBLIC_CMS_STRUCTURES || '{}') as Record<string, string | undefined>;

/** The id of a content type. If none is configured, as with the local cloud, the name is used. */
export const structureId = (name: string) => ids[name] ?? name;

export const CampaignType = { COUPON: 'coupon', EXTERNAL: 'external' } as const;
export type CampaignType = (typeof CampaignType)[keyof typeof CampaignType];
export type CampaignApplianceType = 'WC' | 'PET' | 'REF';

export const getCampaignStructureId = (kind: CampaignType | 'manager', applianceType = 'WC') =>
  structureId(`campaign-${kind}-${applianceType}`.toLowerCase());
