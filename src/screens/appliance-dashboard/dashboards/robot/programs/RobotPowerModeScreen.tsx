/*
 * Feeds the options picker from the active robot's settings instead of from a program. Three
 * `useSetting` hooks supply the values and the states of their changes, `readOptions` makes
 * options of the values, and `choose` takes edited options apart again into single settings. A
 * note takes the picker's place while the robot has no `setParameters` command.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { ReachNotes } from '../../../components/ReachNotes';
import { useOutOfReachReason } from '../../../components/useOutOfReachReason';
import { optionNames, readOptions, writeOptions, type CleaningOptions } from '../model/cleaningOptions';
import { powerModes } from '../model/powerModes';
import { OptionsPicker } from './OptionsPicker';

/** What a robot takes whose dictionary doesn't describe its settings. */
const undescribed = { powerMode: { typology: 'enum', enumValues: powerModes.map(({ val }) => val) } };

/** The active robot's default cleaning options, which a program can override. Changes are sent immediately. */
export function RobotPowerModeScreen() {
  const macAddress = useMacAddress();
  const disabledReason = useOutOfReachReason();
  // An empty object is enough to show the picker: the fallback then describes the power mode, and
  // the toggles stay hidden. Described parameters replace the fallback, as they are spread after
  // it.
  const settings = useAppSelector(getActiveApplianceCommands)?.settings?.setParameters;
  const held = {
    powerMode: useSetting('powerMode'),
    edgeStatus: useSetting('edgeStatus'),
    fullAndGo: useSetting('fullAndGo'),
  };
  const options = readOptions({
    powerMode: held.powerMode.value,
    edgeStatus: held.edgeStatus.value,
    fullAndGo: held.fullAndGo.value,
  });

  // The picker returns all options at once, but only those that differ are sent. If the power mode
  // goes from '1' to '3', the other two settings aren't touched. Both sides pass through
  // `writeOptions`, so they are compared in the same format.
  function choose(wanted: CleaningOptions) {
    const [before, after] = [writeOptions(options), writeOptions(wanted)];
    for (const name of optionNames) if (before[name] !== after[name]) held[name].choose(after[name]);
  }
  return (
    <PageFrame title={translate('RVC.MODE.TITLE')} subtitle={translate('RVC.MODE.DESCRIPTION')}>
      <ReachNotes macAddress={macAddress} />
      {settings ? (
        <OptionsPicker
          program={{ parameters: { ...undescribed, ...settings.parameters } }}
          options={options}
          onChange={choose}
          held={held}
          disabledReason={disabledReason}
        />
      ) : (
        <ProgramsNote macAddress={macAddress} />
      )}
    </PageFrame>
  );
}
