import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { isPlovendar, isWD4k1_4k7 } from '@/appliances/model/laundryTraits';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import { GlyphMap } from '@/generated/icons/glyphs';
import { mapCommandIconNames } from '@/programs/engine/model/labels/optionIcons';
import { mapCommandValuesToLabels } from '@/programs/engine/model/labels/optionLabels';
import { getEfficiencyLabel } from '@/programs/model/getEfficiencyLabel';
import { laundryKinds, toLaundryType } from '../model/laundryKinds';

/** Cells that need special formatting. The values are parameter names. */
export const ItemTypes = {
  DRY_LEVEL: 'dryLevel',
  STEAM_LEVEL: 'steamLevel',
  LOAD_CAPACITY: 'loadCapacity',
  SPIN_SPEED: 'spinSpeed',
  FABRIC: 'fabric',
  DURATION: 'duration',
  ENERGY_LEVEL: 'energyLevel',
} as const;

/** The data on a program's card. */
export interface ProgramValues {
  /** The program's key. */
  cardId?: string;
  /** For a laundry centre, the type of its unit. */
  applianceType?: string;
  series?: string;
  hasDryTimeMM?: boolean;
  /** Parameters by name, including `loadCapacity`. If undefined, only the duration is shown. */
  data?: Readonly<Record<string, string | undefined>>;
  duration?: string;
  /** From 1 to 5 (best). */
  energyValue?: string;
  waterEfficiency?: string;
  /** The program was suggested from a photo of the load, and its values are already translated. */
  isSnapAndDry?: boolean;
  fabric?: string;
}

export interface ProgramDescription extends ProgramValues {
  title: string;
  /** Shown below the title: a special program's description, or the time of the last run. */
  textContent?: string;
  isFavorite?: boolean;
}

interface Cell {
  icon: AnyIcon;
  text: string;
}

/**
 * Hides drying and steam if they are off, and an unknown load. "No spin" and "cold" are shown although their value is
 * 0.
 */
const isHidden = (kind: string, value: string) =>
  (value === '0' && kind !== 'temp' && kind !== ItemTypes.SPIN_SPEED) ||
  value === translate('GLOBALS.GENERAL.NOT_DEFINED');

function parameterCell(kind: string, card: ProgramValues): Partial<Cell> {
  const { applianceType, series, hasDryTimeMM, isSnapAndDry } = card;
  const value = card.data?.[kind];
  if (!value || isHidden(kind, value) || (isSnapAndDry && kind === ItemTypes.DRY_LEVEL)) return {};

  // For the steam program, `dryLevel` is a letter followed by the level, and stands for the fabrics.
  const isSteam = card.cardId === specialProgramKeys.E_STROVA && kind === ItemTypes.DRY_LEVEL && value.length > 1;
  const shown = {
    applianceType,
    series,
    hasDryTimeMM,
    isPlovendar: isPlovendar(series),
    isWD4k1_4k7: isWD4k1_4k7(applianceType, series),
  };
  const icon = mapCommandIconNames({ ...shown, commandId: isSteam ? ItemTypes.STEAM_LEVEL : kind, value });
  const withUnit = kind !== ItemTypes.SPIN_SPEED;
  return {
    icon: icon && GlyphMap[icon],
    text:
      isSnapAndDry && kind !== ItemTypes.LOAD_CAPACITY
        ? value
        : mapCommandValuesToLabels({ ...shown, label: isSteam ? 'eStrova' : kind, withUnit, value }),
  };
}

const efficiencyText = (level: string | undefined) => {
  const key = Number(level) > 0 && getEfficiencyLabel(level);
  return key ? translate(key) : undefined;
};

/** The cells for duration, settings and efficiency. Those without a text or icon are left out. */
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
