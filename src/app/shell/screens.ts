import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/app/core/createEmitter';
import type { ScreenEntry } from '@/app/core/Subsystem';

/** The routes that are registered with the navigator. More are added when the subsystems are loaded. */
let screens: Readonly<Record<string, ScreenEntry>> = {};
const changes = createEmitter();

export function addScreens(added: Record<string, ScreenEntry>) {
  screens = { ...screens, ...added };
  changes.emit();
}

export const getScreens = () => screens;

export const useScreens = () => useSyncExternalStore(changes.subscribe, getScreens);
