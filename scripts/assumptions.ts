// Lists the requests that the app assumes, since the maker hasn't stated them, for whoever connects the maker's cloud:
// method and address, query and body, and what the app reads in the answer. "!" marks what it can't do without.
import '../cloud/appImports.ts';
import type { Shape } from '@/services/model/shape';
import { requestOf } from './assumptions/requestOf.ts';
import { typesOf } from './assumptions/typesOf.ts';

const LONGEST = 1200;

const { startCloud } = await import('../cloud/startCloud.ts');
const { isAssumed } = await import('../cloud/dialect/Operation.ts');
const { routes, close } = await startCloud();
await close();

const shown = (value: unknown) => {
  const json = JSON.stringify(value, null, 1).replaceAll(/\n */g, ' ').replaceAll(/\\?"/g, '');
  const text = typeof value === 'string' ? value : json;
  return text.length > LONGEST ? `${text.slice(0, LONGEST)} …` : text;
};

/** The members that an answer must have: "payload.cards". */
const needs = (shape: Shape | undefined, path = ''): string[] => {
  if (shape === undefined || (typeof shape === 'function' && shape(undefined))) return [];
  const inner = typeof shape === 'object' && !Array.isArray(shape) ? Object.entries(shape) : [];
  const found = inner.flatMap(([name, member]) => needs(member, path ? `${path}.${name}` : name));
  return found.length || !path ? found : [path];
};

const assumed = routes.filter(isAssumed);
const types = typesOf(assumed.map(({ name }) => name));
const byService = Object.groupBy(assumed, ({ address }) => address.split('/')[1]!);

for (const [service, rows = []] of Object.entries(byService)) {
  console.log(`\n# ${service}`);
  for (const { name, row, address } of rows) {
    const { query, body } = requestOf(row, types.get(`args_${name}`) ?? '[]');
    const answer = types.get(`data_${name}`) ?? '';
    const isRead = !/^(unknown|\{ payload: unknown \})$/.test(answer);
    console.log(
      `\n${row.method} ${address.replace('api/', '')}${query.length ? `?${query.join('&')}` : ''}   (${name})`,
    );
    if (body && shown(body) !== '{}') console.log(`  sends ${shown(body)}`);
    console.log(isRead ? `  reads ${shown(answer)}` : '  reads nothing: the status is enough');
    const needed = needs(row.holds);
    if (needed.length) console.log(`  ! ${needed.join(', ')}`);
  }
}
console.log(`\n${assumed.length} requests are assumed; ${routes.length - assumed.length} are stated.`);
