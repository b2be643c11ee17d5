/*
 * Lets the person pick a program for the star from a list and then adjust its settings, in two
 * sheets of which one is drawn at a time. Which one follows from the state: without a draft it's
 * the list, with a draft the editor. Going on opens a draft from the chosen program, edits replace
 * that draft, and going back removes it. The chosen program and the draft reach the caller only
 * through `onConfirm`.
 */
import { useState } from 'react';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { changeDraft } from '../../../engine/model/draft/changeDraft';
import { openDraft } from '../../../engine/model/draft/openDraft';
import type { Machine, ProgramDraft } from '../../../engine/model/draft/ProgramDraft';
import { shownTitle } from '../../../list/model/sortRules';
import type { ProgramListEntry } from '../../../model/ProgramListEntry';
import { StarCycleEditor } from './StarCycleEditor';
import { StarProgramChoice } from './StarProgramChoice';

interface StarCycleDrawerProps {
  isVisible: boolean;
  machine: Machine;
  programs: readonly ProgramListEntry[];
  /** The initial selection each time the drawer opens. */
  current: ProgramListEntry | undefined;
  /** It opens with that program's settings, not with the list. */
  opensEditing?: boolean;
  names: readonly string[];
  /**
   * The entry is passed as it was chosen; the edited settings are in the draft alone.
   */
  onConfirm: (program: ProgramListEntry, draft: ProgramDraft) => void;
  onClose: () => void;
}

/** Picks a program, then its settings. Closing without confirming discards them. */
export function StarCycleDrawer(props: StarCycleDrawerProps) {
  const { isVisible, machine, programs, current, opensEditing, names, onConfirm, onClose } = props;
  // Without a program there is no draft, so an opening meant for editing shows the list when
  // `current` is undefined.
  const draftOf = (program: ProgramListEntry | undefined) => program && openDraft(machine, program);
  const opened = () => ({ isVisible, chosen: current, draft: opensEditing ? draftOf(current) : undefined });
  const [drawer, setDrawer] = useState(opened);
  // Adjusted while rendering, so that the sheet doesn't first appear with the selection of its
  // last opening. On closing, the selection and the draft are kept, so the editor doesn't turn
  // into the list during the animation.
  if (isVisible !== drawer.isVisible) setDrawer(isVisible ? opened() : { ...drawer, isVisible });

  const { chosen, draft } = drawer;
  // Undefined leads back to the list, where the chosen program is still selected.
  const edit = (next: ProgramDraft | undefined) => setDrawer({ ...drawer, draft: next });

  if (!chosen || !draft) {
    return (
      <BottomSheet.Standard
        isVisible={isVisible}
        title={translate('WASHING_CMD&CTRL.DASHBOARD_MENU_MORE.CHANGE_JOLLY')}
        description={translate('WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_JOLLY.CHOOSE_EDIT')}
        onClose={onClose}
        primaryButton={{
          label: translate('GLOBALS.GENERAL.NEXT'),
          isDisabled: !chosen,
          disabledReason: translate('BLOCKS.DRAWER.CHOOSE_FIRST'),
          // Opens a new draft each time, so settings made before going back to the list are lost,
          // even if the same program is chosen again.
          onPress: () => edit(draftOf(chosen)),
          testID: 'edit-star-cycle',
        }}
      >
        <StarProgramChoice
          programs={programs}
          chosen={chosen}
          onChoose={(program) => setDrawer({ ...drawer, chosen: program })}
        />
      </BottomSheet.Standard>
    );
  }
  return (
    <BottomSheet.Standard
      // A separate key, so that the sheet is remounted and scrolled to the top.
      key="program_edit"
      isVisible={isVisible}
      title={translate('STAR_CYCLE.EDIT', { program: shownTitle(chosen) })}
      onClose={onClose}
      primaryButton={{
        label: translate('STAR_CYCLE.SAVE'),
        // `isVisible` is the value from this render, so calling `onClose` first doesn't change it.
        // A second press while the sheet is closing finds it false and confirms nothing.
        onPress() {
          onClose();
          if (isVisible) onConfirm(chosen, draft);
        },
        testID: 'save-star-cycle',
      }}
      secondaryButton={{ label: translate('GLOBALS.GENERAL.BACK'), onPress: () => edit(undefined) }}
    >
      <StarCycleEditor draft={draft} names={names} onChange={(values) => edit(changeDraft(machine, draft, values))} />
    </BottomSheet.Standard>
  );
}
