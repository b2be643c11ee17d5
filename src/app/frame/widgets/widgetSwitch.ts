import type { Action } from '@reduxjs/toolkit';
import { defineSlot } from '@/app/core/points';
import type { HubWidget } from '@/services/model/records/HubWidget';

/** The actions that switch on a widget that is only offered. The home fills this in. */
export const widgetSwitch = defineSlot({ activate: (_widget: HubWidget): Action[] => [] });
