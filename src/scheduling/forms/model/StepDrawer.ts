import type { ComponentType } from 'react';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { SchedulingInfo } from '../../model/schedulingInfo';
import type { Identifiers } from '../../model/vocabulary';
import type { Confirmed } from './confirmScheduleDrawer';

export interface StepDrawerProps {
  /** For the block that draws it. */
  drawer: { isVisible: boolean; title: string; onClose: () => void };
  form: SchedulingInfo;
  /** For a group, its first member. */
  appliance: Omit<Appliance, 'lastShadow'>;
  commands: ApplianceCommands | undefined;
  onConfirm: (confirmed: Confirmed) => void;
}

/** What a family's form opens for each of its steps, and for what a step leads on to. */
export type StepDrawers = { readonly [Id in Identifiers]?: ComponentType<StepDrawerProps> };

/** The numbers that a parameter takes; nothing for one that can't be chosen from a range. */
export const rangeOf = ({ typology, minimumValue, maximumValue, incrementValue }: ParameterDefinition = {}) =>
  typology === 'range'
    ? { min: Number(minimumValue), max: Number(maximumValue), step: Number(incrementValue) || 1 }
    : undefined;
