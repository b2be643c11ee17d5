import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** What is wrong with the files that the cloud has found. It goes on without them; a test holds this empty. */
export const flaws: string[] = [];

export function noteFlaw(flaw: string) {
  flaws.push(flaw);
  console.error(`[cloud] ${flaw}`);
}

/** The modules in a folder below the project's root, by the order of their names. A broken one costs only itself. */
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
