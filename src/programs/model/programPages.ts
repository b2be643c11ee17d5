import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';

/**
 * How a type of appliance opens a favourite, or a program from its history, in a page of its own. That page also checks
 * the conditions for a start.
 */
export const programPages = defineLazyPoint<(chosen: FavoriteCommand) => void>('programPages');
