import { finalize, type MonoTypeOperatorFunction } from 'rxjs';
import { getStore } from '@/app/core/storeHandle';
import { receiptsSlice } from './state/receiptsSlice';

const tell = (share?: number) => getStore().dispatch(receiptsSlice.actions.setSentShare(share));

/** Tells how much of several files has gone out while one of them is under way. */
export const tellShare =
  (index = 0, count = 1) =>
  (bytes: number, total?: number): void => {
    if (total) tell((index + bytes / total) / count);
  };

/** Nothing is under way once the stream has ended, however it did. */
export const untilSent = <Value>(): MonoTypeOperatorFunction<Value> => finalize(() => void tell());
