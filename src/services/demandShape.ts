import { tap } from 'rxjs';
import { HttpFailure } from './HttpFailure';
import type { Answer } from './model/endpoint';
import { fits, type Shape } from './model/shape';

/** Turns a response of another shape into an error, like one that can't be parsed. */
export const demandShape = (shape: Shape | undefined) =>
  tap<Answer<unknown>>(({ data }) => {
    if (!fits(data, shape)) throw new HttpFailure('The answer has the wrong shape', { isUnreadable: true });
  });
