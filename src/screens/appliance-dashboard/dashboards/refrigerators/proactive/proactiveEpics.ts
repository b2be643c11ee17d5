/*
 * Joins the epics for consents, the location permission, modes, supermarkets and arrivals into one
 * flat list, without logic of its own.
 */
import { arrivalEpics } from './arrivalEpics';
import { checkProfileHabitPermissionEpic } from './checkProfileHabitPermissionEpic';
import { consentEpics } from './consentEpics';
import { modeEpics } from './modeEpics';
import { superMarketEpics } from './superMarketEpics';

export const proactiveEpics = [
  ...consentEpics,
  checkProfileHabitPermissionEpic,
  ...modeEpics,
  ...superMarketEpics,
  ...arrivalEpics,
];
