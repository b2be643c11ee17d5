/*
 * Joins the epics of the session's start, connectivity, device, contents and language into one
 * flat list.
 */
import { connectivityEpics } from '../device/connectivityEpics';
import { contentEpics } from './contentEpics';
import { deviceEpics } from '../device/deviceEpics';
import { languageEpics } from './languageEpics';
import { utilsStartEpics } from './startEpics';

export const utilsEpics = [...utilsStartEpics, ...connectivityEpics, ...deviceEpics, ...contentEpics, ...languageEpics];
