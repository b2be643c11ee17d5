import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { Appliance } from '@/appliances/model/Appliance';

export interface CardLineProps {
  macAddress: string;
}

/** The line in which a card tells what its appliance does. A type without one is told by its phase. */
export const cardLines = defineLazyPoint<ComponentType<CardLineProps>, Appliance['applianceTypeName']>('cardLines');
