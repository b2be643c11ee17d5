/*
 * Reads cluster names out of a program's parameter and translates them for display.
 */
import { translate } from '@/app/core/translate';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';

type ClusterParameter = Omit<ParameterDefinition, 'enumValues'> & {
  enumValues?: ParameterDefinition['enumValues'] | string;
};

/** The kinds that a program belongs to: "eco", "quick", "cotton". */
export function getProgramClusters({ typology, fixedValue, enumValues }: ClusterParameter = {}): string[] {
  // A fixed value of `eco|quick` gives `['eco', 'quick']`, and an array gives its items as text.
  // Any other typology, or no parameter, gives an empty list.
  const names = typology === 'fixed' ? fixedValue : typology === 'enum' ? enumValues : undefined;
  if (names === undefined) return [];
  return typeof names === 'object' ? names.map(String) : String(names).split('|');
}

export const getClustersName = (cluster: string) => translate(`GUIDED_WASHING.CLUSTER.${cluster.toUpperCase()}`);
