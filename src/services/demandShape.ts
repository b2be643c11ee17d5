import { map } from 'rxjs';
import { HttpFailure } from './HttpFailure';
import type { Answer } from './model/endpoint';
import { readBody } from './model/readBody';
import type { Shape } from './model/shape';

/**
 * Emits responses in this shape. One of another shape becomes an error, like one that can't be parsed. Where no shape is
 * required, a service may also answer with nothing at all.
 */
export const demandShape = (shape: Shape | undefined, read = readBody) =>
  map((answer: Answer<unknown>): Answer<unknown> => {
    const body = read(answer.data ?? {}, shape);
    if (!body) throw new HttpFailure('The answer has the wrong shape', { isUnreadable: true });
    return { ...answer, data: body[0] };
  });
