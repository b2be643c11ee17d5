import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { HelpFlow } from './HelpFlow';

/** Where a family adds tutorials of its own, by type of appliance. They go before the general ones. */
export const familyHelpFlows = defineLazyPoint<readonly HelpFlow[]>('familyHelpFlows');
