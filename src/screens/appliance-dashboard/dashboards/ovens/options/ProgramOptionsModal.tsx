/*
 * Turns `content` into one of three drawers: the program's description, the list of programs, or
 * the picker for a single setting. The limits in `bounds` decide what a picker offers and where it
 * starts. The choice goes back through `onConfirm` or `updateCurrentProgram`, and this component
 * keeps no copy of it. Its own state is just the last content, needed for the closing animation.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { lazyOverlay } from '@/_shared/design-system/components/overlay/lazyOverlay';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { Values } from '@/programs/engine/model/ProgramCommand';
import { useProgramTitle } from '../programs/useProgramTitle';
import { CookingOptionsDrawerContent } from './CookingOptionsDrawerContent';
import type { Contents } from '../model/vocabulary';
import { cookingSettings, isSetting, offerFor, openingValue, type Bounds, type Setting } from './model/cookingSettings';
import { descriptionOf } from './model/descriptionOf';
import { offerOf } from '@/appliances/model/offers';
import type { ProgramInformationProps } from './ProgramInformation';

interface ProgramOptionsModalProps extends Bounds {
  /** Undefined while the drawer is closed. */
  content: Contents | undefined;
  /** The current values by parameter name. */
  values: Values;
  /** Called with the changed parameter only. */
  onConfirm: (changes: Values) => void;
  closeAction: () => void;
  /** The key of the chosen program. */
  programName?: string;
  /**
   * The usual programs are listed first, then the special ones that aren't among them.
   */
  programList?: Record<'standard' | 'special', readonly CommandDefinition[]>;
  /**
   * Called with the key of the chosen program, but not if that is the current one.
   */
  updateCurrentProgram?: (programName: string) => void;
}

const Information = lazyOverlay<ProgramInformationProps>(
  'ProgramInformation',
  async () => (await import('./ProgramInformation')).ProgramInformation,
);

/** Explains why the highest temperature is limited. */
function capNote(setting: Setting, bounds: Bounds) {
  // The grill level shares this field, but its row has no `offer` limit, so both ends below are
  // equal and it gets no note.
  if (cookingSettings[setting].field !== 'tempSel') return undefined;
  const highest = offerFor(setting, bounds).at(-1);
  // Compares the limited offer with the program's own. If the program goes up to 250 and the rules
  // allow 200, the offer ends at 200 and the note names 200. With a limit of 300 both end at 250
  // and there is no note.
  const isCapped = highest !== offerOf(bounds.program?.parameters?.tempSel).at(-1);
  return isCapped ? translate('COOKING_OPTIONS.CAPPED', { temperature: temperatureText(highest) }) : undefined;
}

/** The drawer for all cooking programs: edits a setting, selects a program, or shows a program's description. */
export function ProgramOptionsModal(props: ProgramOptionsModalProps) {
  // What remains in `bounds` is passed on as the limits, so a new prop that isn't a limit must be
  // taken out by name here.
  const { content, values, onConfirm, closeAction, programName, programList, updateCurrentProgram, ...bounds } = props;
  // Keeps the content while the drawer slides out.
  const [shown, setShown] = useState(content);
  // Setting state while rendering makes React render again at once, before the old content is
  // seen. The comparison ends the loop, and an undefined `content` leaves the last one in place.
  if (content && content !== shown) setShown(content);
  const titleOf = useProgramTitle();
  // Visibility follows `content`, not `shown`, or the drawer would never close.
  const drawer = { isVisible: !!content, onClose: closeAction };

  if (shown === 'PROGRAM')
    return <Information {...drawer} title={titleOf({ ...bounds.program, programName })} bounds={bounds} />;

  // The set below compares objects by identity, so it merges a program only where both lists hold
  // the same object.
  if (shown === 'TYPE_PROGRAMS')
    return (
      <ChoiceDrawer
        {...drawer}
        title={translate('COOKING_OPTIONS.PROGRAM')}
        value={programName}
        // Some ovens list a program as both.
        choices={[...new Set([...(programList?.standard ?? []), ...(programList?.special ?? [])])].map((program) => ({
          value: program.programName ?? '',
          label: titleOf(program),
          description: descriptionOf(program),
        }))}
        onConfirm={(chosen) => chosen !== programName && updateCurrentProgram?.(chosen)}
      />
    );

  // Nothing is drawn before the first opening, or for contents without a row in the table, such as
  // 'NOTE'.
  if (!shown || !isSetting(shown)) return null;
  const { field, title } = cookingSettings[shown];
  // The number goes back as text under the parameter's name: 180 for 'TEMPERATURE' becomes {
  // tempSel: '180' }. If nothing is on offer, the opening value is undefined and the drawer has no
  // picker.
  return (
    <OptionDrawer
      {...drawer}
      title={translate(title)}
      description={capNote(shown, bounds)}
      value={openingValue(shown, values, bounds)}
      onConfirm={(value) => onConfirm({ [field]: String(value) })}
    >
      {(value, onChange) =>
        value !== undefined && (
          <CookingOptionsDrawerContent setting={shown} bounds={bounds} value={value} onChange={onChange} />
        )
      }
    </OptionDrawer>
  );
}
