import type { ParameterName } from '@/appliances/model/ParameterName';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

/** A wine cellar's zones. If there is only one, it's the upper one. */
export const WCSection = { UPPER_ZONE: 'UPPER_ZONE', LOWER_ZONE: 'LOWER_ZONE' } as const;
export type WCSection = keyof typeof WCSection;

interface ZoneNames {
  /** The names of a zone's parameters. */
  program: ParameterName;
  target: ParameterName;
  current: ParameterName;
  icon: AnyIcon;
  title: string;
}

export const zoneNames: Readonly<Record<WCSection, ZoneNames>> = {
  UPPER_ZONE: {
    program: 'prCode',
    target: 'tempSel',
    current: 'temp',
    icon: 'icon.cool.wc-upperzone',
    title: 'WC.DASHBOARD.UPPER_ZONE',
  },
  LOWER_ZONE: {
    program: 'prCodeZ2',
    target: 'tempSelZ2',
    current: 'tempZ2',
    icon: 'icon.cool.wc-lowerzone',
    title: 'WC.DASHBOARD.LOWER_ZONE',
  },
};

const MONO_ZONE = { icon: 'icon.cool.wc-monozone', title: 'WC.SET_PROGRAM.PARAMETERS' } as const;

/** A zone's icon and title. A single zone has no title. */
export const lookOfZone = (section: WCSection, isMonoZone: boolean): Pick<ZoneNames, 'icon' | 'title'> =>
  isMonoZone ? MONO_ZONE : zoneNames[section];

/** The title of the page that sets them. */
export const titleOfZones = (isMonoZone: boolean) => (isMonoZone ? 'WC.DASHBOARD.TEMPERATURE' : 'WC.SET_PROGRAM.TITLE');

export const sectionsOf = (isMonoZone: boolean): readonly WCSection[] =>
  isMonoZone ? ['UPPER_ZONE'] : ['UPPER_ZONE', 'LOWER_ZONE'];
