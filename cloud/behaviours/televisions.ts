/*
 * Adds the command handling of `obeyAsTv` to the behaviour of switched appliances.
 */
import { obeyAsTv } from '@/appliances/model/tvObedience';
import type { Behaviours } from '../appliances/Behaviour';
import { switched } from '../appliances/usualBehaviours';

export const behaviours: Behaviours = { TV: { ...switched, obeys: obeyAsTv } };
