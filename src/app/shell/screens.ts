import { useSyncExternalStore } from 'react';
import type { ScreenEntry } from '@/app/core/Subsystem';

/** The routes that are registered with the navigator. More are added when the subsystems are loaded. */
let screens: Readonly<Record<string, ScreenEntry>> = {};
const listeners = new Set<() => void>();

export function addScreens(added: Record<string, ScreenEntry>) {
  screens = { ...screens, ...added };
  listeners.forEach((listener) => listener());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const getScreens = () => screens;

export const useScreens = () => useSyncExternalStore(subscribe, getScreens);
