import { isWD4k1_4k7 } from '@/appliances/model/laundryTraits';
import type { Cycle } from '../../engine/model/draft/ProgramDraft';
import { ApplianceCommandsIcons, mapCommandIconNames } from '../../engine/model/labels/optionIcons';

/** The icon for an option's value, as on the appliance's own panel. */
export const glyphOf = ({ type, appliance: { series, seriesVersion } }: Cycle, key: string, value: string | null) =>
  mapCommandIconNames({
    commandId: key,
    value,
    applianceType: type,
    series,
    seriesVersion,
    isWD4k1_4k7: isWD4k1_4k7(type, series),
    withSteamLevels: true,
  }) ?? ApplianceCommandsIcons[key];
