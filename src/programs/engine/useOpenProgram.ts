import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { getSelectedCommand } from '@/appliances/state/selectedCommand';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { openDraft, type Opening } from './model/draft/openDraft';
import type { ProgramDraft } from './model/draft/ProgramDraft';
import type { CommandSource } from './model/ProgramCommand';
import { getMachine, getProgramDraft } from './state/programDraft';

const { setSelectedCommand } = selectedCommandSlice.actions;

/**
 * For the screen that shows a program: creates the draft of `picked`, or of the selected command, before the first
 * paint. It does so again whenever another program is selected, or when the appliance's dictionary arrives late.
 */
export function useOpenProgram(picked?: CommandSource, opening?: Opening) {
  const store = useStore<AppState>();
  const programs = useAppSelector(getStartProgram);
  const unopened = useAppSelector((state) => (getProgramDraft(state) ? null : getSelectedCommand(state)));
  const latest = useAppSelector(getProgramDraft);

  const open = useEffectEvent(() => {
    const state = store.getState();
    const [machine, selected] = [getMachine(state), getSelectedCommand(state)];
    // A draft that belongs to another appliance isn't replaced.
    const draft = machine && selected && !selected.draftFor && openDraft(machine, selected, opening);
    if (draft) store.dispatch(setSelectedCommand(draft));
  });

  const opened = useRef<CommandSource>(undefined);
  const edited = useRef<ProgramDraft>(undefined);
  useLayoutEffect(() => {
    // Effects run again when the page comes back into sight from below another appliance's, which may have opened a
    // program too. Its changes are kept.
    const isBack = picked === opened.current;
    opened.current = picked;
    if (isBack && getProgramDraft(store.getState())) return;
    const fresh = picked && { ...picked, draftFor: undefined, command: { ...picked.command } };
    const source = (isBack && edited.current) || fresh;
    if (source) store.dispatch(setSelectedCommand(source));
  }, [store, picked]);
  useLayoutEffect(() => open(), [picked, unopened, programs]);
  useLayoutEffect(() => {
    edited.current = latest;
  }, [latest]);
}
