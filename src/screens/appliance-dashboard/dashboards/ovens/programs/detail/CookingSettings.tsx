/*
 * Lists a program's settings as rows and opens a shared drawer for the one that was pressed. A row
 * reads its value from the draft and its choices from the bounds, and a confirmed drawer writes
 * back through `change` or `chooseProbe`, after which the rows are drawn from the new draft.
 * Preheating is the exception, as its row is a switch that changes the draft without a drawer.
 */
import { useState, type ComponentProps } from 'react';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { translate } from '@/app/core/translate';
import type { Contents } from '../../model/vocabulary';
import {
  cookingSettings,
  offerFor,
  settingText,
  untilDoneText,
  valueFor,
  type Setting,
} from '../../options/model/cookingSettings';
import { ParameterInfoCard, type ParameterInfoCardProps } from '../../options/ParameterInfoCard';
import { ProgramOptionsModal } from '../../options/ProgramOptionsModal';
import { settingIcons } from '../../options/settingIcons';
import { ovenProgramIcon } from '../../programIcons';
import { isTooHot } from '../model/cookingDraft';
import { useProgramTitle } from '../useProgramTitle';
import type { CookingDraft } from './useCookingDraft';

interface CookingSettingsProps extends Pick<ComponentProps<typeof ProgramOptionsModal>, 'programList'> {
  cooking: CookingDraft;
  /** The rows in order of display. With a `programList` the program's selection is above them. */
  settings: readonly Setting[];
  /** Overrides for the rows' props. */
  rows?: Partial<Record<Setting, Partial<ParameterInfoCardProps>>>;
  /** The probe to use when it's switched on in the drawer. */
  idProbe?: string;
}

/** The settings of a cooking program, each with its drawer. */
export function CookingSettings({ cooking, settings, rows, programList, idProbe }: CookingSettingsProps) {
  // `draft` holds the values and `bounds` what may be chosen, so the two have to come from the
  // same `cooking`.
  const { draft, bounds, withProbe, change, chooseProbe } = cooking;
  const { programName, parameters } = draft.command;
  const programTitle = useProgramTitle()({ ...bounds.program, programName });
  // Names the open drawer, and undefined means closed. It also decides where a confirmed value
  // goes: 'PROBE' must go through `chooseProbe`, which takes the target together with the probe's
  // id, and a missing target becomes 0. Other contents go to `change`.
  const [content, setContent] = useState<Contents>();

  function rowOf(setting: Setting): ParameterInfoCardProps {
    const { title, field } = cookingSettings[setting];
    const isOn = !!valueFor(setting, parameters);
    // Keeps the row enabled when the temperature must be lowered for the probe.
    const isTemperatureTooHighForProbe = setting === 'TEMPERATURE' && isTooHot(draft, bounds);
    // A row needs at least two choices to be worth opening: with one or none it's disabled as
    // fixed. A temperature that is too hot stays enabled even then, or the user couldn't correct
    // it.
    const row = {
      title: translate(title),
      svgComponent: settingIcons[setting],
      disabled: offerFor(setting, bounds).length < 2 && !isTemperatureTooHighForProbe,
      disabledReason: translate('COOKING_DETAIL.FIXED'),
      testID: `setting-${field}`,
    };
    // Values are sent as text, so a switch that is on writes '0', and one that is off writes '1'.
    if (setting === 'PREHEAT')
      return { ...row, switchValue: isOn, onPress: () => change({ [field]: isOn ? '0' : '1' }) };
    // With the probe, the duration's description tells about the end of cooking, unless the caller
    // overrides it in `rows`.
    return {
      ...row,
      subtitle: settingText(setting, parameters, bounds),
      description: setting === 'DURATION' && withProbe ? untilDoneText(parameters, bounds) : undefined,
      isTemperatureTooHighForProbe,
      onPress: () => setContent(setting),
    };
  }

  // The overrides are spread after `rowOf`, so they win, even a key that is explicitly undefined.
  // An `onPress` among them replaces the opening of the drawer, as the probe's row does.
  return (
    <>
      <ListItem>
        {programList && (
          <ParameterInfoCard
            title={translate('COOKING_OPTIONS.PROGRAM')}
            subtitle={programTitle}
            svgComponent={ovenProgramIcon(programName)}
            onPress={() => setContent('TYPE_PROGRAMS')}
            testID="setting-program"
          />
        )}
        {settings.map((setting) => (
          <ParameterInfoCard key={setting} {...rowOf(setting)} {...rows?.[setting]} />
        ))}
      </ListItem>
      {programList && (
        <LinkButton label={translate('GLOBALS.GENERAL.MORE_INFO')} onPress={() => setContent('PROGRAM')} />
      )}
      <ProgramOptionsModal
        {...bounds}
        content={content}
        values={parameters}
        onConfirm={(changes) =>
          content === 'PROBE' ? chooseProbe({ target: valueFor('PROBE', changes) ?? 0, idProbe }) : change(changes)
        }
        closeAction={() => setContent(undefined)}
        programName={programName}
        programList={programList}
        updateCurrentProgram={cooking.updateCurrentProgram}
      />
    </>
  );
}
