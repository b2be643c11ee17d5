import { modelsOf } from '../Model';
import { type Notes } from '../programTable';

/** The keys of the remote control are taken, and not reported. */
const keys: Notes = { onOffToggle: '?', volumeStep: '?', channelStep: '?', padKey: '?', menuKey: '?', searchText: '?' };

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
  },
  { television: ['TTV 55'] },
);
