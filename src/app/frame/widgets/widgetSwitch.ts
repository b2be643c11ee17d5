import type { Action } from '@reduxjs/toolkit';
import { defineSlot } from '@/app/core/points';
import type { HubWidget } from '@/services/model/records/HubWidget';

/**
 * Returns the actions that activate a widget which is only offered so far, and pin it if there's room beside the others.
 * The home implements it.
 */
export const widgetSwitch = defineSlot({ activate: (_widget: HubWidget, _all: readonly HubWidget[]): Action[] => [] });
