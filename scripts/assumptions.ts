// Lists what the app assumes, since the maker hasn't stated it, for whoever connects the maker's cloud. Each section has a
// file of its own. With the path of a text file of the maker's it lists the texts that don't fit the app's instead.
import { readFileSync } from 'node:fs';
import '../cloud/appImports.ts';
import './generate.mjs';
import { assumedMembers } from './assumptions/assumedMembers.ts';
import { assumedPages } from './assumptions/assumedPages.ts';
import { assumedRequests } from './assumptions/assumedRequests.ts';
import { assumedValues } from './assumptions/assumedValues.ts';
import { assumedWords } from './assumptions/assumedWords.ts';
import { changedVariables } from './assumptions/changedVariables.ts';
import { typesOf } from './assumptions/typesOf.ts';

/**
 * Collects the sections in the order in which they are printed. The routes come from the started
 * cloud and their types from the checker. `isAssumed` divides the rows: the assumed ones are asked
 * about as whole requests, the others only for the names in their answers that aren't stated.
 */
async function assumptions() {
  const { startCloud } = await import('../cloud/startCloud.ts');
  const { isAssumed } = await import('../cloud/dialect/Operation.ts');
  const { routes, close } = await startCloud();
  // The server is needed just for its list of routes. Left open, it could keep the script from
  // ending.
  await close();

  // Stated operations are included too: "Answers" reads their `data_` types, and the "*" marks are
  // looked up among the words of all types.
  const { types, names, parameters } = typesOf(routes.map(({ name }) => name));
  const assumed = routes.filter(isAssumed);
  const stated = routes.filter((row) => !isAssumed(row));
  // Takes the types apart into single words, so `{ mode: 'eco' }` gives both `mode` and `eco`. A
  // member's name therefore counts just like a value.
  const inRequests = new Set([...types.values()].flatMap((type) => type.match(/\w+/g) ?? []));
  // Rows without a key add nothing, and a key that several rows share is asked about once.
  const apiKeys = new Set(routes.flatMap(({ row }) => row.apiKey ?? []));

  return [
    {
      title: 'Values',
      ask: 'Each is a guess. What the maker answers goes into the place below the question.',
      lines: await assumedValues([...apiKeys]),
    },
    {
      title: 'Pages',
      ask: "The maker's account service (CRM) has to serve these addresses.",
      lines: await assumedPages(names.get('accountFields')!),
    },
    {
      title: 'Words',
      ask: `What does the maker call these? Those with another name get a line in src/services/model/makerWords.ts, and those that
are right go into cloud/dialect/statedWords.ts. Neither is asked again. Only if our word stands for something else as well,
change it in the file that's named behind it: "*" marks words that requests use too.
"parameters" are what appliances report and commands set, "attributes" what's known of a model. "N" is a number, and the
parameters of a laundry centre begin with "WM" or "TD": each needs a line of its own.`,
      lines: await assumedWords(
        parameters,
        { 'src/appliances/model/ModelAttributes.ts': names.get('attributes')! },
        inRequests,
      ),
    },
    {
      title: 'Requests',
      ask: `Does the maker's cloud take these, and does it answer like this? What is right goes into
cloud/dialect/statedRequests.ts. To change one, look for the name behind it in the tables (src/**/*Endpoints.ts).
They lie below EXPO_PUBLIC_CLOUD_URL/api/, or where EXPO_PUBLIC_SERVICES says.
"!" marks what an answer needs, or it has failed; "?" marks names that the maker uses nowhere. Treat those like the words
above, but the right ones go into \`statedMembers\`.`,
      lines: assumedRequests(assumed, types),
    },
    {
      title: 'Answers',
      ask: 'The maker has stated these requests, but not the names behind "?", which the app reads in their answers.',
      lines: assumedMembers(stated, types),
    },
  ];
}

const [path] = process.argv.slice(2);
if (path) {
  // The cast checks nothing. Content that isn't JSON throws here, before anything is printed.
  const changed = await changedVariables(JSON.parse(readFileSync(path, 'utf8')) as object);
  console.log(`Texts of this file that have other {{variables}} than the app fills in: ${changed.length}`);
  if (changed.length > 0)
    console.log(`Give each a key of its own in the app, or add its key to src/app/frame/translations/model/keptTexts.ts.

${changed.join('\n')}`);
} else {
  const sections = await assumptions();
  console.log(`Questions to the maker: ${sections.map(({ title }) => title.toLowerCase()).join(', ')}.`);
  // Empty strings among the lines become the blank lines between questions. A section with no
  // lines still prints its title and its question.
  for (const { title, ask, lines } of sections) console.log(`\n\n# ${title}\n\n${ask}\n${lines.join('\n')}`);
}
