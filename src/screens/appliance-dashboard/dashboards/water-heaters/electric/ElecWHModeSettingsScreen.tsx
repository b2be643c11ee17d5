/*
 * Lets a person pick a mode and a temperature for an electric heater, and starts them on
 * confirmation. What is shown combines the person's choice, held locally, with the heater's
 * reported settings, which fill in whatever hasn't been chosen. The choice is also copied to the
 * water heater slice. Confirming runs the questions, about bacteria if due and about the energy
 * plan, then sends the mode and returns to the dashboard.
 */
import { useLayoutEffect, useState } from 'react';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useStart } from '@/appliances/hooks/useStart';
import { ElecWHMachMode } from '@/appliances/model/machineModes';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { useOutOfReachReason } from '../../../components/useOutOfReachReason';
import { definitionValue } from '../../../model/programFacts';
import { askAboutEnergyPlan } from '../askAboutEnergyPlan';
import { ModeChoice } from '../ModeChoice';
import { heaterModesOf } from '../model/heaterModes';
import { temperatureIn } from '../model/temperatureIn';
import { sendMode, type ModeStart } from '../sendMode';
import { waterHeaterSlice } from '../state/waterHeaterSlice';
import { TemperatureStepper } from '../TemperatureStepper';
import { askForBps } from './askForBps';
import { useWaterHeaterBpsMode } from './useWaterHeaterBpsMode';

const { actions } = waterHeaterSlice;

function ModesOf({ heater }: { heater: ApplianceRecord }) {
  const { macAddress } = heater;
  const dispatch = useAppDispatch();
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress));
  const outOfReach = useOutOfReachReason(macAddress);
  const { value: presentMode } = useSetting('machMode', macAddress);
  const { value: presentTemperature } = useSetting('tempSel', macAddress);
  // An empty mode and a temperature of 0 mean that nothing is chosen, which is why `||` is used
  // below to fall back to other values. Both sit in one state so that a new mode and the reset of
  // its temperature take effect together.
  const [chosen, choose] = useState({ machMode: '', tempSel: 0 });
  // A layout effect also runs when this page comes back from below that of another heater.
  useLayoutEffect(() => {
    dispatch(actions.setMachModeSelected(chosen.machMode));
    dispatch(actions.setTempSelected(chosen.tempSel));
  }, [dispatch, chosen]);

  const modes = heaterModesOf('WH', commands);
  const bpsMode = useWaterHeaterBpsMode(modes);
  // With nothing chosen and '1' reported, the mode with '1' is selected and follows later reports.
  // Once '2' is chosen, reports no longer move it. Without a match it stays undefined, which
  // disables the confirm button.
  const selected = modes.find(({ machMode }) => machMode === (chosen.machMode || presentMode));
  // There is no point in suggesting the hygiene mode when it is already selected or running.
  const isBpsDue = bpsMode && selected?.machMode !== ElecWHMachMode.BPS && presentMode !== ElecWHMachMode.BPS;
  const { start, isStarting } = useStart<ModeStart>({
    // The question about the energy plan also ends the plan, so it has to be the last one.
    questions: isBpsDue ? [askForBps(bpsMode.programName), askAboutEnergyPlan] : [askAboutEnergyPlan],
    // The mode that arrives here can differ from the one passed to `start`, as `askForBps` may
    // replace it with the hygiene program, without a temperature.
    send(mode) {
      dispatch(sendMode(macAddress, mode));
      showDashboard();
    },
  });

  const setting = temperatureIn(selected, commands, heater.series);
  // The reported temperature belongs to the reported mode. If that is '1' at 60 and the person
  // chooses '2', whose definition gives 50, the stepper shows 50; back on '1' it shows 60 again. A
  // temperature set by hand goes before both.
  const isNewMode = selected?.machMode !== presentMode;
  const usual = isNewMode ? definitionValue(setting?.definition) : presentTemperature;
  const tempSel = chosen.tempSel || numberOf(usual);
  return (
    <PageFrame
      title={translate('WH.MODE_SETTINGS.TITLE')}
      buttons={{
        buttonPrimary: {
          label: translate('GLOBALS.GENERAL.CONFIRM'),
          isDisabled: !selected || !!outOfReach,
          disabledReason: outOfReach ?? translate('WH.MODE_SETTINGS.CHOOSE'),
          isLoading: isStarting,
          onPress: () => selected && start({ programName: selected.programName, tempSel }),
          testID: 'confirm-mode',
        },
      }}
    >
      {!commands && <ProgramsNote macAddress={macAddress} />}
      <ModeChoice
        modes={modes}
        value={selected?.programName}
        onChange={(programName) =>
          choose({ machMode: modes.find((mode) => mode.programName === programName)?.machMode ?? '', tempSel: 0 })
        }
      />
      {setting && (
        <List.Item>
          <TemperatureStepper
            setting={setting}
            value={tempSel}
            // Somebody else may change the mode meanwhile, for which this temperature isn't meant.
            onChange={(celsius) => choose({ machMode: selected?.machMode ?? '', tempSel: celsius })}
          />
        </List.Item>
      )}
    </PageFrame>
  );
}

/** Selects the active water heater's mode. */
export function ElecWHModeSettingsScreen() {
  const heater = useApplianceRecord();
  // The key gives each heater its own instance, so a choice made for one can't be confirmed for
  // another.
  return heater && <ModesOf key={heater.macAddress} heater={heater} />;
}
