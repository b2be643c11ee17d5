/** The kinds of content are numbered by whoever runs the content management system: a JSON record from name to id. */
const ids = JSON.parse(process.env.EXPO_PUBLIC_CMS_STRUCTURES ?? '{}') as Record<string, string | undefined>;

/** The id of a kind of content. Without a configured one, as with the local cloud, its name stands for it. */
export const structureId = (name: string) => ids[name] ?? name;

export const CampaignType = { COUPON: 'coupon', EXTERNAL: 'external' } as const;
export type CampaignType = (typeof CampaignType)[keyof typeof CampaignType];
export type CampaignApplianceType = 'WC' | 'PET' | 'REF';

export const getCampaignStructureId = (kind: CampaignType | 'manager', applianceType = 'WC') =>
  structureId(`campaign-${kind}-${applianceType}`.toLowerCase());
