// Metro puts the modules that several lazy parts share into a script for each combination of parts: hundreds of them,
// most of them tiny, and each costs a request. Here those that people need at the same time become one.
import { createHash } from 'node:crypto';
import { globSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

const FOLDER = '_expo/static/js/web';
/** Each import() in a script names the scripts of its part in such a list, its own one first. */
const LISTS = /\["\/_expo\/[^\]]+\]/g;
/** What only later parts share is joined up to this size. */
const SMALL = 20_000;

/**
 * Browsers compile a function when it's first called, on the main thread, which the thousands of a start keep busy for
 * longer than anything else. With this line they compile a script while it's still coming, beside the main thread.
 */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/** What people come to, in this order. A shared script comes with the first part that needs it. */
const stages = {
  signIn: /^(CiamScreen|monochrome)-/,
  home: /^(subsystems|MyAppliancesScreen|\w+Microservice)-/,
  later: /./,
};

const read = (list) => JSON.parse(list).map((address) => basename(address));

/** Changes the browser bundle in the folder `target`. */
export function joinScripts(target) {
  const folder = join(target, FOLDER);
  const names = globSync('*.js', { cwd: folder }).toSorted();
  const scripts = new Map(names.map((name) => [name, readFileSync(join(folder, name), 'utf8')]));
  const parts = [...scripts.values()].flatMap((text) => text.match(LISTS) ?? []).map(read);

  const joinedInto = new Map();
  for (const name of names.filter((script) => script.startsWith('__shared-'))) {
    const users = parts.filter((part) => part.includes(name)).map(([own]) => own);
    // Some are a part's own script, which may be wanted alone.
    if (users.includes(name)) continue;
    const stage = Object.keys(stages).find((each) => users.some((user) => stages[each].test(user)));
    const text = scripts.get(name);
    if (!stage || (stage === 'later' && text.length > SMALL)) continue;
    joinedInto.set(name, `${stage}.js`);
    scripts.set(`${stage}.js`, `${scripts.get(`${stage}.js`) ?? ''}${text}\n`);
    scripts.delete(name);
    rmSync(join(folder, name));
  }

  // Browsers keep scripts for good, so other scripts need other addresses.
  const version = createHash('md5')
    .update(JSON.stringify([...scripts]))
    .digest('hex');
  const readdress = (text) =>
    text
      .replace(LISTS, (list) => {
        const files = new Set(read(list).map((name) => joinedInto.get(name) ?? name));
        return JSON.stringify([...files].map((name) => `/${FOLDER}/${name}`));
      })
      .replaceAll(`/${FOLDER}/`, `/${FOLDER}-${version}/`);
  for (const [name, text] of scripts) writeFileSync(join(folder, name), COMPILE_AHEAD + readdress(text));
  const page = join(target, 'index.html');
  writeFileSync(page, readdress(readFileSync(page, 'utf8')));
  renameSync(folder, `${folder}-${version}`);
}
