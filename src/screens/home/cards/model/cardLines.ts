import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { Appliance } from '@/appliances/model/Appliance';

type TypeName = Appliance['applianceTypeName'];

export interface CardLineProps {
  macAddress: string;
  /** It's connected, or has no connection to lose. */
  online: boolean;
}

export interface CardInteractionProps {
  macAddress: string;
  name: string;
  disabledCard: boolean;
}

/** The line in which a card tells what its appliance does. A type without one is told by its phase. */
export const cardLines = defineLazyPoint<ComponentType<CardLineProps>, TypeName>('cardLines');

/** The button with which a type is switched from its card. */
export const cardInteractions = defineLazyPoint<ComponentType<CardInteractionProps>, TypeName>('cardInteractions');
