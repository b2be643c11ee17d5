import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { isPlovendar, isWD4k1_4k7 } from '@/appliances/model/laundryTraits';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import { GlyphMap } from '@/generated/icons/glyphs';
import { mapCommandIconNames } from '@/programs/engine/model/labels/optionIcons';
import { mapCommandValuesToLabels } from '@/programs/engine/model/labels/optionLabels';
import { getEfficiencyLabel } from '@/programs/model/getEfficiencyLabel';
import { laundryKinds, toLaundryType } from '../model/laundryKinds';

/** Kinds of cells with a rule of their own. A kind is also the name of the parameter that it shows. */
export const ItemTypes = {
  DRY_LEVEL: 'dryLevel',
  STEAM_LEVEL: 'steamLevel',
  LOAD_CAPACITY: 'loadCapacity',
  SPIN_SPEED: 'spinSpeed',
  FABRIC: 'fabric',
  DURATION: 'duration',
  ENERGY_LEVEL: 'energyLevel',
} as const;

/** What a card tells of its program. */
export interface ProgramValues {
  /** The program's key. */
  cardId?: string;
  /** For a laundry centre, the unit. */
  applianceType?: string;
  series?: string;
  hasDryTimeMM?: boolean;
  /** Parameters by name, with `loadCapacity`. Without them only the duration shows. */
  data?: Readonly<Record<string, string | undefined>>;
  duration?: string;
  /** From 1 to 5, the best. */
  energyValue?: string;
  waterEfficiency?: string;
  /** A proposal from a photo of the load: its values are in words already. */
  isSnapAndDry?: boolean;
  fabric?: string;
}

export interface ProgramDescription extends ProgramValues {
  title: string;
  /** Below the title: what a special program does, or when this one ran. */
  textContent?: string;
  isFavorite?: boolean;
}

interface Cell {
  icon: AnyIcon;
  text: string;
}

/** Drying and steam that aren't chosen, and a load that isn't known, say nothing. No spin and cold water do. */
const isHidden = (kind: string, value: string) =>
  (value === '0' && kind !== 'temp' && kind !== ItemTypes.SPIN_SPEED) ||
  value === translate('GLOBALS.GENERAL.NOT_DEFINED');

function parameterCell(kind: string, card: ProgramValues): Partial<Cell> {
  const { applianceType, series, hasDryTimeMM, isSnapAndDry } = card;
  const value = card.data?.[kind];
  if (!value || isHidden(kind, value) || (isSnapAndDry && kind === ItemTypes.DRY_LEVEL)) return {};

  // The steam program writes its level into the drying's parameter, behind a letter.
  const isSteam = card.cardId === specialProgramKeys.E_STROVA && kind === ItemTypes.DRY_LEVEL && value.length > 1;
  const label = isSteam ? ItemTypes.STEAM_LEVEL : kind;
  const shown = {
    applianceType,
    series,
    hasDryTimeMM,
    withSteamLevels: isSteam,
    isPlovendar: isPlovendar(series),
    isWD4k1_4k7: isWD4k1_4k7(applianceType, series),
  };
  const icon = mapCommandIconNames({ ...shown, commandId: label, value: isSteam ? value.slice(1) : value });
  const withUnit = kind !== ItemTypes.SPIN_SPEED;
  return {
    icon: icon && GlyphMap[icon],
    text:
      isSnapAndDry && kind !== ItemTypes.LOAD_CAPACITY
        ? value
        : mapCommandValuesToLabels({ ...shown, label, withUnit, value: isSteam ? value.slice(1) : value }),
  };
}

const efficiencyText = (level: string | undefined) => {
  const key = Number(level) > 0 && getEfficiencyLabel(level);
  return key ? translate(key) : undefined;
};

/** The duration, the program's settings, and how sparing it is. A cell without text or icon is left out. */
export function programCells(card: ProgramValues): Cell[] {
  const { data, duration, energyValue, waterEfficiency, isSnapAndDry, fabric } = card;
  const energy = efficiencyText(energyValue);
  const water = efficiencyText(waterEfficiency);
  const cells: (Partial<Cell> | false | undefined)[] = [
    { icon: 'icon.cross.time', text: duration },
    isSnapAndDry && {
      icon: GlyphMap.FabricType,
      text: fabric && translate(`WASHING_CMD&CTRL.GUIDED_WASHING_SYMBOLS_FABRICS.${fabric}_TITLE`),
    },
    ...laundryKinds[toLaundryType(card.applianceType)].cells.map((kind) => parameterCell(kind, card)),
    (data || isSnapAndDry) && {
      icon: 'icon.wash.energy-efficiency',
      text: isSnapAndDry
        ? (energy ?? translate('GLOBALS.GENERAL.NOT_DEFINED'))
        : energy && translate('LAUNDRY.ENERGY', { level: energy }),
    },
    data && { icon: 'icon.wash.water-efficiency', text: water && translate('LAUNDRY.WATER', { level: water }) },
  ];
  return cells.filter((cell): cell is Cell => !!cell && !!cell.icon && !!cell.text?.trim());
}
