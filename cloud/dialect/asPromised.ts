import { isRecord } from '@/services/model/shape';

/** A list alone, without the record around it. */
function bareList(content: unknown) {
  const members = isRecord(content) ? Object.values(content) : [];
  return members.length === 1 && Array.isArray(members[0]) ? members[0] : content;
}

/**
 * The content of an answer of which only these paths are promised: in another envelope, unless that's named. Undefined if
 * it has nothing that was promised.
 */
export function asPromised(content: unknown, paths: readonly string[]): unknown {
  if (paths.includes('*')) return content;
  if (paths.includes('?'))
    return isRecord(content) && 'payload' in content ? bareList(content.payload) : { payload: content };
  const names = paths.map((path) => path.split('.')[0]!);
  if (!isRecord(content) || !names.some((name) => name in content)) return undefined;
  return paths.includes('payload') ? { ...content, payload: bareList(content.payload) } : content;
}
