import type { ComponentType } from 'react';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { SchedulingInfo } from '../../model/schedulingInfo';
import type { Identifiers } from '../../model/vocabulary';
import type { Confirmed } from './confirmScheduleDrawer';

export interface StepDrawerProps {
  /** Props for the drawer component. */
  drawer: { isVisible: boolean; title: string; onClose: () => void };
  form: SchedulingInfo;
  /** For a group, its first member. */
  appliance: Omit<Appliance, 'lastShadow'>;
  commands: ApplianceCommands | undefined;
  onConfirm: (confirmed: Confirmed) => void;
}

/** The drawers of a form by step, including those that open after another drawer. */
export type StepDrawers = { readonly [Id in Identifiers]?: ComponentType<StepDrawerProps> };

/** The values of a range parameter; undefined for other parameters. */
export const rangeOf = ({ typology, minimumValue, maximumValue, incrementValue }: ParameterDefinition = {}) =>
  typology === 'range'
    ? { min: Number(minimumValue), max: Number(maximumValue), step: Number(incrementValue) || 1 }
    : undefined;
