/*
 * Opens the details page for a favourite. SK stands in for a missing id, and a missing command
 * becomes an empty one.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';

export const openProgram = ({ SK, id: favoriteId = SK, command = {} }: FavoriteCommand) =>
  NavigationService.navigate('KsdaProgramDetails', { selectedProgram: command, favoriteId });
