import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/** What `ProgramsScheduled` shows for a type that has more to tell than its list, or something to ask before a new one. */
export const ownScheduleLists = defineLazyPoint<ComponentType>('ownScheduleLists', { withLogic: true });
