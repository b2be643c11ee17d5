// Lists what the app assumes, since the maker hasn't stated it, for whoever connects the maker's cloud. Each section has a
// file of its own.
import '../cloud/appImports.ts';
import { assumedMembers } from './assumptions/assumedMembers.ts';
import { assumedRequests } from './assumptions/assumedRequests.ts';
import { typesOf } from './assumptions/typesOf.ts';

const { startCloud } = await import('../cloud/startCloud.ts');
const { isAssumed, operationsOf } = await import('../cloud/dialect/Operation.ts');
const { routes, close } = await startCloud();
await close();

const types = typesOf(routes.map(({ name }) => name));
const operations = operationsOf(routes);
const answerOf = (name: string) => operations.find((each) => each.name === name)?.answer ?? [];
const assumed = routes.filter(isAssumed);
const stated = routes.filter((row) => !isAssumed(row));

const sections = {
  'Requests that are assumed': assumedRequests(assumed, types),
  'Requests that are stated, but not all that the app reads in their answers': assumedMembers(stated, types, answerOf),
};
for (const [title, lines] of Object.entries(sections)) console.log(`\n# ${title}\n${lines.join('\n')}`);
console.log(`\n${assumed.length} requests are assumed; ${stated.length} are stated.`);
