import type { AncillaryValues, CommandPayload } from '@/appliances/model/CommandPayload';
import type { WashingTypes } from '@/appliances/model/durations/WashingTypes';

/** A program with the values that it would be started with. */
export interface ListedCommand extends Partial<CommandPayload> {
  programName: string;
  parameters: Record<string, string | undefined>;
  ancillaryParameters: AncillaryValues;
}

/** An entry in the list of programs: one per program of the dictionary, and one per favourite. */
export interface ProgramListEntry {
  /** The program's name in the dictionary, and the key of its title. */
  key: string;
  title: string;
  description: string;
  /** Minutes. */
  duration?: number;
  temperature?: number;
  /** Kilograms; of a dishwasher, "FULL" or "HALF". */
  loadCapacity?: string;
  /** Only for dishwasher programs with a half-load option: "1" when it's on. */
  halfLoad?: string;
  /** From 1 to 5, the best. */
  energyEfficiency?: number;
  waterEfficiency?: number;
  programIntensity?: string;
  cluster: readonly string[];
  /** The lists that contain it. */
  washingTypes: readonly WashingTypes[];
  isFavorite: boolean;
  favouriteName?: string;
  favoriteId?: string;
  /** It can be started from the phone. */
  isRemoteVisible: boolean;
  prCode?: string;
  prPosition?: string;
  iconPath?: { src: string };
  command: ListedCommand;
}

/** The programs that the maker features. */
export interface ProgramsInEvidence {
  isActive: boolean;
  programs: readonly { program: ProgramListEntry; imagePath?: string }[];
  title?: string;
  subtitle?: string;
  style?: string;
}

/** A unique id. `key` isn't one, as a favourite has the same key as its program. */
export const entryId = ({ key, favoriteId }: Pick<ProgramListEntry, 'key' | 'favoriteId'>) => favoriteId ?? key;
