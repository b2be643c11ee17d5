/*
 * Checks the list of subsystems against the source tree and against itself, so that a forgotten
 * registration or a doubled name shows up here. Files are found by pattern, imported, and their
 * exports compared by identity with what is registered. Logic that loads late is loaded here to
 * compare it with what its subsystem announces.
 */
import { globSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { accountStartUp } from '@/account/startUp';
import { sessionStarted } from '@/app/core/session';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { subsystems } from './subsystems';

const source = join(import.meta.dirname, '../..');
/**
 * The first two are what start.ts registers by itself, so they aren't in `subsystems`. A slice
 * added there has to be added here too.
 */
const all = [accountStartUp, { name: 'demo', slices: [demoSlice] }, ...subsystems];
const late = subsystems.flatMap(({ name, logic }) => (logic ? [{ name, logic }] : []));

/**
 * Keeps each name that stands after its first position: a, b, a gives a.
 */
const doubled = (names: string[]) => names.filter((name, index) => names.indexOf(name) !== index);

/** What the files of this pattern export. */
async function exportsOf(pattern: string) {
  const files = globSync(pattern, { cwd: source });
  // A pattern that matches nothing would otherwise let the checks pass without having looked at a
  // file.
  expect(files).not.toEqual([]);
  return Promise.all(
    files.map(async (file) => ({ file, values: Object.values<unknown>(await import(join(source, file))) })),
  );
}

test('the names of subsystems, slices and routes are unique', () => {
  expect(doubled(subsystems.map(({ name }) => name))).toEqual([]);
  const slices = all.flatMap(({ slices: own = [] }) => own.map(({ name }) => name));
  // Late slices are announced by name, so their code needn't be loaded for this.
  expect(doubled([...slices, ...late.flatMap(({ logic }) => logic.slices)])).toEqual([]);
  expect(doubled([accountStartUp, ...subsystems].flatMap(({ screens = {} }) => Object.keys(screens)))).toEqual([]);
});

test('every register.ts is in the list of subsystems', async () => {
  const registers = await exportsOf('**/register.ts');
  const unlisted = registers.filter(({ values }) => !subsystems.some((listed) => values.includes(listed)));
  expect(unlisted.map(({ file }) => file)).toEqual([]);
});

test('every slice is registered', async () => {
  const logics = await Promise.all(late.map(({ logic }) => logic.load()));
  const registered = [...all, ...logics].flatMap(({ slices = [] }) => slices);
  const forgotten = (await exportsOf('**/state/*Slice.ts')).filter(
    ({ values }) => !registered.some((slice) => values.includes(slice)),
  );
  expect(forgotten.map(({ file }) => file)).toEqual([]);
});

test.each(late)('the logic of $name has the slices that it announces, and misses no start', async ({ logic }) => {
  const { slices = [], epics = [] } = await logic.load();
  expect(slices.map(({ name }) => name).sort()).toEqual([...logic.slices].sort());

  const starts = [sessionStarted, sessionSlice.actions.homeShown].filter((start) => !logic.on?.includes(start));
  // Logic that doesn't name a start in `on` isn't loaded by it, so an epic waiting for that start
  // could miss it.
  const deaf = epics.filter(({ types }) => starts.some(({ type }) => types.includes(type)));
  expect(deaf.map(({ name }) => name)).toEqual([]);
});
