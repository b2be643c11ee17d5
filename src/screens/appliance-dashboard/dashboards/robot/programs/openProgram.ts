/*
 * Turns a favourite into the route parameters of the program page and navigates there.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { readOptions } from '../model/cleaningOptions';

/**
 * `SK` has to be destructured first, because the default of `id` reads it.
 */
export function openProgram({ SK, id: favoriteId = SK, command = {} }: FavoriteCommand) {
  const { programName = '', parameters = {} } = command;
  const options = readOptions(parameters);
  NavigationService.navigate('RobotProgramDetails', { programName, options, rooms: parameters.rooms, favoriteId });
}
