import { tap } from 'rxjs';
import { HttpFailure } from './HttpFailure';
import type { Answer } from './model/endpoint';
import { fits, type Shape } from './model/shape';

/** An answer of another shape fails like one that can't be read. */
export const demandShape = (shape: Shape | undefined) =>
  tap<Answer<unknown>>(({ data }) => {
    if (!fits(data, shape)) throw new HttpFailure('The answer has the wrong shape', { isUnreadable: true });
  });
