/*
 * Opens the page of a single unit's program, with the command as its parameter.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AcProgram } from '../model/AcProgram';

export const openProgram = (command: AcProgram) =>
  NavigationService.navigate(Screen.AirConditionerProgramDetail, { command });
