import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/** Replaces the list in `ProgramsScheduled`, for types that show more there or ask something before adding one. */
export const ownScheduleLists = defineLazyPoint<ComponentType>('ownScheduleLists', { withLogic: true });
