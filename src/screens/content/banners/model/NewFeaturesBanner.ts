export const NewFeaturesBannerPageContent = {
  MAINTENANCE: 'MAINTENANCE',
  DASHBOARD: 'DASHBOARD',
  STATISTICS: 'STATISTICS',
  PROGRAMS: 'PROGRAMS',
  HOMEPAGE: 'HOMEPAGE',
} as const;
export type NewFeaturesBannerPageContent = keyof typeof NewFeaturesBannerPageContent;

export interface NewFeaturesBanner {
  id: string;
  pageContent: NewFeaturesBannerPageContent;
  brand?: readonly string[];
  applianceType?: readonly string[];
  title: string;
  image?: string;
  backgroundColor?: string;
  /** The screen to open. Without it a press opens a web page. */
  screen?: string;
  link?: string;
}
