import type { AppRow } from '../../cloud/dialect/Operation';
import type { Shape } from '@/services/model/shape';
import { inventedNames } from './inventedNames.ts';
import { requestOf } from './requestOf.ts';
import { isRead, shown, titleOf } from './shown.ts';

/** The members without which an answer has failed: "payload.key". A list or a record that's missing is an empty one. */
const needs = (shape: Shape | undefined, path = ''): string[] => {
  if (typeof shape === 'function') return shape(undefined) ? [] : [path || 'any content'];
  if (shape === undefined || Array.isArray(shape)) return [];
  return Object.entries(shape).flatMap(([name, member]) => needs(member, path ? `${path}.${name}` : name));
};

/**
 * The requests that the app assumes: method and address, query and body, and what it reads in the answer. "!" marks what
 * it can't do without, and "?" names that are invented.
 */
export const assumedRequests = (rows: readonly AppRow[], types: ReadonlyMap<string, string>) =>
  Object.entries(Object.groupBy(rows, ({ address }) => address.split('/')[1]!)).flatMap(([service, own = []]) => [
    `\n## ${service}`,
    ...own.flatMap((each) => {
      const { query, body } = requestOf(each.row, types.get(`args_${each.name}`) ?? '[]');
      const answer = types.get(`data_${each.name}`) ?? '';
      const needed = needs(each.row.holds);
      const sent = body && shown(body) !== '{}' ? shown(body) : '';
      return [
        `\n${titleOf(each, query.length ? `?${query.join('&')}` : '')}`,
        ...(sent ? [`  sends ${sent}`] : []),
        isRead(answer) ? `  reads ${shown(answer)}` : '  reads nothing: the status is enough',
        ...(needed.length ? [`  ! ${needed.join(', ')}`] : []),
        ...inventedNames(`${sent} ${answer}`, query),
      ];
    }),
  ]);
