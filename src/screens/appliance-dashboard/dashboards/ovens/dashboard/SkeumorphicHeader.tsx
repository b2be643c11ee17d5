/*
 * Draws the dashboard hero only for the types in DRAWN; the oven and microwave headers just fix
 * the type and pass the rest on.
 */
import type { ComponentProps } from 'react';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';

export type HeaderContent = Omit<ComponentProps<typeof ApplianceHero>, 'type'>;

const DRAWN = ['IH', 'OV', 'MW'] as const;

/** The top of a cooking appliance's dashboard. */
export function SkeumorphicHeader({ applianceType, ...content }: HeaderContent & { applianceType: string }) {
  // The lookup also narrows the plain string to the hero's union; for "TO" it gives undefined, so
  // nothing is drawn.
  const type = DRAWN.find((drawn) => drawn === applianceType);
  return type && <ApplianceHero {...content} type={type} />;
}

export const OvenDashboardHeader = (content: HeaderContent) => <SkeumorphicHeader {...content} applianceType="OV" />;
export const MicrowaveDashboardHeader = (content: HeaderContent) => (
  <SkeumorphicHeader {...content} applianceType="MW" />
);
