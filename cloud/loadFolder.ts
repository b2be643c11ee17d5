import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** The errors of files that couldn't be loaded. The cloud runs without them; a test checks that this is empty. */
export const flaws: string[] = [];

export function noteFlaw(flaw: string) {
  flaws.push(flaw);
  console.error(`[cloud] ${flaw}`);
}

/** Imports all modules in a folder below the project's root, sorted by name. An invalid one is skipped. */
export async function loadFolder<Module>(folder: string): Promise<Module[]> {
  const path = join(import.meta.dirname, '..', folder);
  const names = readdirSync(path).filter((name) => /^\w+\.ts$/.test(name));
  const modules: Module[] = [];
  for (const name of names.sort()) {
    try {
      modules.push(await import(join(path, name)));
    } catch (error) {
      noteFlaw(`${folder}/${name} is left out: ${String(error)}`);
    }
  }
  return modules;
}
