import { useState } from 'react';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import type { Options } from '../hooks/useOptions';
import { isSwitchRow } from '../model/switchRows';
import { ValueDrawer } from './ValueDrawer';

/** In the two older details a press switches an option, or opens the drawer with its values. */
export function useValueDrawer(options: Options) {
  // `key` is kept during the closing animation. `opening` remounts the drawer each time, to reset its state.
  const [drawer, setDrawer] = useState({ key: '', isVisible: false, opening: 0 });
  const row = options.open.draft.command.parametersUIScreen[drawer.key];
  return {
    press: (pressed: ParameterView) =>
      isSwitchRow(pressed)
        ? options.toggle(pressed)
        : setDrawer({ key: pressed.key, isVisible: true, opening: drawer.opening + 1 }),
    drawer: row && (
      <ValueDrawer
        key={drawer.opening}
        options={options}
        row={row}
        isVisible={drawer.isVisible}
        onClose={() => setDrawer({ ...drawer, isVisible: false })}
      />
    ),
  };
}
