import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/**
 * The sections below the programs on an oven's or a microwave's dashboard, such as the camera's card and the recipes.
 */
export const cookingSections = defineLazyPoint<ComponentType>('cookingSections', { withLogic: true });
