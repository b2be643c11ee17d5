/*
 * Turns the appliance's commands, the stored favourites and the cloud's rules into the entries of
 * the list. A program that is also a favourite occurs more than once: as itself and as each
 * favourite made of it. The helpers around `buildProgramList` work on finished entries, to narrow
 * them to one unit or to find the washing types among them.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { isLC } from '@/appliances/model/ApplianceType';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { unitOfProgram } from '@/appliances/model/laundryUnits';
import { filterFavoriteCommands } from '../../favourites/model/filterFavoriteCommands';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { remapProgramTitleLc } from '../../model/remapProgramTitleLc';
import { getCorrectItem } from './getCorrectItem';
import { programEntry } from './programEntry';

export interface ListSources {
  appliance: Pick<Appliance, 'applianceTypeName' | 'series'> | undefined;
  commands: ApplianceCommands | undefined;
  favorites: readonly FavoriteCommand[];
  /** Unvalidated, as the cloud sent them: `{ rule: 'HIDE' | 'ORDER', programs }`. Other shapes are ignored. */
  rules: readonly unknown[];
}

const unitOf = (programName: string) => unitOfProgram(remapProgramTitleLc(programName));

/**
 * Without a unit name the very same array comes back, not a copy.
 */
export const filterProgramsByUnit = (list: readonly ProgramListEntry[], unitName: string | undefined) =>
  unitName ? list.filter(({ key }) => unitOf(key) === unitName) : list;

/**
 * Joins the programs of all rules with this name, in the order of the rules. The fallback to `{}`
 * lets a null entry count as one without a rule.
 */
const namedBy = (rules: readonly unknown[], name: 'HIDE' | 'ORDER'): unknown[] =>
  rules.flatMap((entry) => {
    const { rule, programs } = (entry ?? {}) as { rule?: unknown; programs?: unknown };
    return rule === name && Array.isArray(programs) ? programs : [];
  });

/** The favourites, then the programs that the rules put first, then the others as on the appliance's dial. */
export function buildProgramList(sources: ListSources, washingType?: WashingTypes): ProgramListEntry[] {
  const { appliance, commands, favorites, rules } = sources;
  if (!appliance) return [];
  const { applianceTypeName, series } = appliance;
  // Gives an array of one or none, so that `flatMap` drops keys without a program. On a laundry
  // centre, the program's unit stands in for the appliance type.
  const entries = (key = '', favorite?: FavoriteCommand) => {
    const program = getCorrectItem(commands, key);
    const type = isLC(applianceTypeName) ? unitOf(key) : applianceTypeName;
    return program ? [programEntry({ key, program, type, series, washingType, favorite })] : [];
  };

  const [hidden, first] = [namedBy(rules, 'HIDE'), namedBy(rules, 'ORDER')];
  // Programs named by an ORDER rule get negative places, ahead of dial positions from 0 up. With
  // three of them, the first gets 0 - 3 = -3 and the last 2 - 3 = -1. A missing or unreadable
  // position counts as 0.
  const place = ({ key, prPosition }: ProgramListEntry) =>
    first.includes(key) ? first.indexOf(key) - first.length : Number(prPosition) || 0;
  // Hidden programs stay in the list, marked as not visible, and drop out later in `passing`.
  // Equal places keep the order of the commands, as the sort is stable.
  const programs = Object.keys(commands?.startProgram ?? {})
    .flatMap((key) => entries(key))
    .map((entry) => (hidden.includes(entry.key) ? { ...entry, isRemoteVisible: false } : entry))
    .sort((a, b) => place(a) - place(b));
  // Favourites join after the hiding and sorting, so the rules don't touch them and they keep the
  // order that `filterFavoriteCommands` gives.
  const kept = filterFavoriteCommands(favorites, commands);
  return [...kept.flatMap((favorite) => entries(favorite.command?.programName, favorite)), ...programs];
}

/** The washing types that occur among these programs, in the order of the tabs. */
export const washingTypesIn = (list: readonly ProgramListEntry[]): WashingTypes[] =>
  [WashingTypes.WASH, WashingTypes.WASH_PLUS_DRY, WashingTypes.DRY].filter((type) =>
    list.some(({ isRemoteVisible, washingTypes }) => isRemoteVisible && washingTypes.includes(type)),
  );
