import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { Appliance } from '@/appliances/model/Appliance';

type TypeName = Appliance['applianceTypeName'];

export interface CardLineProps {
  macAddress: string;
  /** Also true for appliances that don't connect to the cloud. */
  online: boolean;
}

export interface CardInteractionProps {
  macAddress: string;
  name: string;
  disabledCard: boolean;
}

/** A card's line with the appliance's activity, by type. Types without an entry show their phase (`PhaseLine`). */
export const cardLines = defineLazyPoint<ComponentType<CardLineProps>, TypeName>('cardLines');

/** The power button on a card, by type of appliance. */
export const cardInteractions = defineLazyPoint<ComponentType<CardInteractionProps>, TypeName>('cardInteractions');
