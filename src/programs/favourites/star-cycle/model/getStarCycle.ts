import type { Appliance } from '@/appliances/model/Appliance';
import { parameterOf } from '@/appliances/model/parameterOf';

const PREFIX = 'PROGRAMS.WM_WD.';

export const OPTION_SLOTS = ['opt1', 'opt2', 'opt3', 'opt4', 'opt5', 'opt6', 'opt7', 'opt8', 'opt9'] as const;

/** What an appliance remembers of its star cycle, each under its name followed by "Fav". */
export const STAR_SETTINGS = [
  'prPosition',
  'prCode',
  'delayTime',
  'dirtyLevel',
  'spinSpeed',
  'temp',
  'steamLevel',
  'dryLevel',
  'dryTime',
] as const;

export type StarCycle = Partial<Record<'prStr' | (typeof STAR_SETTINGS | typeof OPTION_SLOTS)[number], string>>;

/** The cycle behind the star on the appliance's own panel. */
export function getStarCycle(appliance: Pick<Appliance, 'lastShadow'> | undefined): StarCycle {
  const slot = (name: string) => parameterOf(appliance?.lastShadow?.parameters ?? {}, `${name}Fav`)?.parNewVal;
  const prStr = slot('prStr');
  const settings = [...STAR_SETTINGS, ...OPTION_SLOTS].map((name) => [name, slot(name)] as const);
  return {
    ...(prStr && { prStr: prStr.includes(PREFIX) ? prStr : `${PREFIX}${prStr}` }),
    ...Object.fromEntries(settings.filter(([, value]) => value !== undefined)),
  };
}
