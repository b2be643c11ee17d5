/*
 * Holds a table of stains and gives a program the choice of those it can treat, with rules that
 * set temperature and extra time from the stain. Several names may share one value, and such rows
 * must agree in temperature and minutes, because the lookups by value keep only the last row.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { readRows } from '../programTable';
import { ruleOf, withNotes, withRules } from './extend';

/** The appliance knows the native ones. Each of the others is treated as the native one of its value. */
const stains = readRows(`
  name         value temp minutes kind
  BLOOD        1     20   18      native
  CHOCOLATE    2     40   14      native
  COFFEE       3     40   12      native
  FRUIT        4     40   10      native
  GRASS        5     40   16      native
  MUD          6     30   20      native
  OIL          7     60   18      native
  SWEAT        8     40   8       native
  TOMATO_SAUCE 9     40   15      native
  WINE         10    60   14      native
  EGG          1     20   18      extended
  BABY_FOOD    2     40   14      extended
  TEA          3     40   12      extended
  JAM          4     40   10      extended
  BUTTER       7     60   18      extended
  LIPSTICK     7     60   18      extended
`).map(({ name = '', value = '', temp = '', minutes = '', kind }) => ({ name, value, temp, minutes, kind }));

/**
 * Value 7 occurs for OIL, BUTTER and LIPSTICK and ends up as one entry of 18 minutes.
 */
export const stainMinutes = Object.fromEntries(stains.map(({ value, minutes }) => [value, Number(minutes)]));

/** Lets a program treat the stains whose temperatures it has. */
export function withStains(program: CommandDefinition): CommandDefinition {
  // The temperature must be among those offered: a program with 40 and 60 degrees leaves out
  // BLOOD, EGG and MUD. Without a list of temperatures nothing is offered.
  const offered = stains.filter(({ temp }) => program.parameters?.temp?.enumValues?.includes(temp));
  const named = (wanted: string) =>
    Object.fromEntries(offered.filter(({ kind }) => kind === wanted).map(({ name, value }) => [name, value]));
  // Values are listed once each through the set, while the names keep every stain, native or
  // extended.
  const notes = {
    stainType: ['0*', ...new Set(offered.map(({ value }) => value))].join('|'),
    '+stainTypeKey': ['NONE*', ...offered.map(({ name }) => name)].join('|'),
  };
  // Choosing 7 sets 60 degrees and 18 minutes; 0 has no entry and so sets neither. `withRules`
  // writes `programRules` whole, so a later call on the same program would replace these rules.
  return withRules(
    withNotes(program, notes),
    {
      temp: { stainType: ruleOf(offered.map(({ value, temp }) => [value, temp])) },
      addWashDefaultTime: { stainType: ruleOf(offered.map(({ value, minutes }) => [value, minutes])) },
    },
    { stainType: { native: named('native'), extended: named('extended') } },
  );
}
