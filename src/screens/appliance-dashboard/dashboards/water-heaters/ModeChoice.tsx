/*
 * Shows the modes as one or two lists: the selected one under its own title, and the others below.
 * Both lists are cut from the same choices and share value and onChange, so a choice in either
 * reports its program name. The component keeps no selection itself, so a mode moves to the upper
 * list when the parent passes the new value.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { HeaterMode } from './model/heaterModes';
import { getModeToShowWH } from './model/modes';
import { modeIcons } from './modeIcons';

interface ModeChoiceProps {
  modes: readonly HeaterMode[];
  /** The program of the selected mode. */
  value: string | undefined;
  onChange: (programName: string) => void;
}

/** A water heater's selected mode with its description, followed by the others. Modes without a name are left out. */
export function ModeChoice({ modes, value, onChange }: ModeChoiceProps) {
  // The description is added to the selected mode alone, which keeps the other list short. A
  // program that maps to no known mode gets the icon of NORMAL_MODE.
  const choices = modes
    .filter(({ programName }) => checkTranslationAccuracy(programName))
    .map(({ programName, program }) => ({
      value: programName,
      label: translate(programName),
      description: programName === value ? translate(program.description ?? '') : undefined,
      icon: modeIcons[getModeToShowWH(programName) ?? 'NORMAL_MODE'],
    }));
  // Empty when the value is undefined or belongs to a mode that was filtered out. Then the upper
  // section is dropped, and the lower one holds every choice and has no title, as there is nothing
  // to contrast it with.
  const selected = choices.filter((choice) => choice.value === value);
  return (
    <>
      {selected.length > 0 && (
        <PageSection title={translate('WH.MODE_SETTINGS.SELECTED_MODE')}>
          <OneChoice choices={selected} value={value} onChange={onChange} />
        </PageSection>
      )}
      <PageSection title={selected.length > 0 ? translate('SMART_ENERGY.PLAN.OTHER_MODES') : undefined}>
        <OneChoice
          accessibilityLabel={translate('WH.MODE_SETTINGS.TITLE')}
          choices={choices.filter((choice) => choice.value !== value)}
          value={value}
          onChange={onChange}
        />
      </PageSection>
    </>
  );
}
