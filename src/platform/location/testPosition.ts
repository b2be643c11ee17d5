import { createEmitter } from '@/app/core/createEmitter';
import type { Position } from './types';

const parse = (text: string): Position | undefined => {
  const [latitude, longitude] = text.split(',').map(Number);
  return text ? { latitude: latitude!, longitude: longitude! } : undefined;
};

/** Can be set at build time, as "45.46,9.19". */
let position = parse(process.env.EXPO_PUBLIC_TEST_POSITION ?? '');
const changes = createEmitter<[Position]>();

/** A fake position, to test features that depend on the location. */
export const testPosition = {
  get: () => position,
  set(next: Position | undefined) {
    position = next;
    if (next) changes.emit(next);
  },
  follow(listener: (position: Position) => void) {
    if (position) listener(position);
    return changes.subscribe(listener);
  },
};
