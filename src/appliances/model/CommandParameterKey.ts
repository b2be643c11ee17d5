/*
 * Merges several groups of parameter names into one flat object and derives a union type of the
 * same name from its keys. The groups only keep the list readable: after spreading, nothing tells
 * which group a name came from, and a name repeated in a later group would silently replace the
 * earlier entry. A name that starts with a digit, such as '3rdRackBoost', needs brackets to be
 * read.
 */
import { members } from './phases/members';

/** The parameters that a program's detail screen treats each in its own way, by the names that appliances read. */
export const CommandParameterKey = {
  ...members('prCode', 'prPosition', 'duration', 'cycleTime', 'clothesNumSet', 'timeLevelSet'),
  ...members('temp', 'tempLevel', 'spinSpeed', 'dirtyLevel', 'mainWashTime', 'rinseIterations', 'stain', 'stainType'),
  ...members('drying', 'dryLevel', 'dryLevelAllowed', 'dryTime', 'dryTimeMM', 'dryType', 'dryProgFlag'),
  ...members('steamLevel', 'steamType', 'noDrySteam', 'eStrova', 'texture', 'windSpeedLevel'),
  ...members('prewash', 'tresk_SoakPrewashSelection', 'hygiene', 'acquaplus', 'extraDose'),
  ...members('extraRinse', 'extraRinse1', 'extraRinse2', 'extraRinse3', 'goodNight', 'nightWashStatus', 'silentMode'),
  ...members('anticrease', 'antiCreaseTime', 'bestIroning', 'permanentPressStatus', 'freshAirStatus'),
  ...members('sterilizationStatus', 'photoPlasmaStatus', 'ironRemindStatus', 'dryingManager', 'hybrid'),
  ...members('fastMode', 'intensiveMode', 'energySavingStatus', 'strongStatus', 'speedUpStatus'),
  ...members('autoDetergentStatus', 'autoSoftenerStatus', 'detergentPercent', 'softenerPercent'),
  ...members('threeInOne', 'tabs', 'halfLoad', 'halfLoadPro', 'diverterLevel', 'extraDry', 'openDoor', 'express'),
  ...members('powerWash', 'intensive', 'maxiPlates', 'totalCare', 'boostFan', '3rdRackBoost'),
};
/**
 * Follows the object's keys, so a name added to a group above joins the union without a second
 * edit.
 */
export type CommandParameterKey = keyof typeof CommandParameterKey;
