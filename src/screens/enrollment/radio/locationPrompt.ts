import { wifi } from '@/platform/wifi/wifi';

const errorTexts: Partial<Record<string, string>> = {
  ERR00: 'The user has clicked on Cancel button in the popup',
  ERR01: 'Settings change are unavailable',
  ERR02: 'Popup has failed to open',
  ERR03: 'Internal error',
};

export const promptForEnableLocationIfNeeded = (options: { interval: number }) => wifi.promptForLocation(options);

export const mapPromptLocationErrors = (code: string) => errorTexts[code] ?? code;
