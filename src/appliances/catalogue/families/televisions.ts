/*
 * Defines the one television; its remote keys are bare `?` notes, texts without a default, so
 * `firstStatus` leaves them out.
 */
import type { TvKeyParameter } from '../../model/tvKeys';
import { modelsOf } from '../Model';

/** The keys of the remote control are taken, and not reported. */
const keys = {
  onOffToggle: '?',
  volumeStep: '?',
  channelStep: '?',
  padKey: '?',
  menuKey: '?',
  searchText: '?',
} satisfies {
  /**
   * Checks the key names against `TvKeyParameter`, so a misspelt one doesn't compile.
   */
  [Name in TvKeyParameter]?: string;
};

export const televisions = modelsOf(
  'TV',
  {
    brand: 'tresk',
    settings: {
      onOffStatus: 'on',
      volume: '0..100/1=27',
      muteStatus: 'off',
      channel: '?69',
      displayedApp: '?1',
      ...keys,
    },
    status: 'errors=00',
  },
  { television: ['TTV 55'] },
);
