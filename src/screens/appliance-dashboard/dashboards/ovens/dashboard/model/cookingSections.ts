import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/** What stands below the programs of an oven's or a microwave's dashboard: the camera's card, the recipes. */
export const cookingSections = defineLazyPoint<ComponentType>('cookingSections', { withLogic: true });
