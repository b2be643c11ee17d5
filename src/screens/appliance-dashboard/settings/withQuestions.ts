import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { FamilySettings } from './model/FamilySettings';

const { actions, selectors } = popupsSlice;

/**
 * Adds switches to a type's settings that show questions again after "Don't show this again", each by its key.
 */
export const withQuestions = (
  marks: readonly string[],
  family: FamilySettings = {},
): FamilySettings<{ asksFirst: boolean }> => ({
  ...family,
  select: (state) => ({ asksFirst: !marks.some((mark) => selectors.getPopup(state, mark)) }),
  rows: (facts) => [
    ...(family.rows?.(facts) ?? []),
    {
      kind: 'appSwitch',
      title: 'APPLIANCE_SETTINGS.NOTICES.OPERATIONS',
      description: 'APPLIANCE_SETTINGS.ASKS_FIRST',
      isOn: facts.asksFirst,
      onChange(isOn) {
        for (const mark of marks) facts.dispatch((isOn ? actions.showPopup : actions.hidePopup)(mark));
      },
    },
  ],
});
