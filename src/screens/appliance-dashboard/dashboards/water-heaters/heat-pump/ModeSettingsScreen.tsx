/*
 * Edits a heat-pump heater's mode, temperature and eco times as one draft, and saves them
 * together. The draft starts from the reported mode; the rows and the eco section pass partial
 * changes to it, and everything shown is derived from its values. Before saving, the page asks
 * `problemAt` for a reason not to, and eco mode is checked more closely than the others because it
 * has times. Nothing is sent while the person is still editing.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { PV } from '@/generated/icons/waterHeater';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { HPWHMachMode } from '@/appliances/model/machineModes';
import { rangeOf } from '@/appliances/model/offers';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { planProblem, repeatedOn } from '@/scheduling/smart-energy/model/planForm';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { useReach } from '../../../components/useReach';
import { definitionValue } from '../../../model/programFacts';
import { canDrive } from '../../../model/reach';
import { getSolarProvider } from '../../energy/state/getSolarProvider';
import { isPhotovoltaicPanelActivated } from '../model/energySources';
import { hasFewSlots } from '../model/heaterModels';
import { heaterModesOf } from '../model/heaterModes';
import { valuesOf } from '../model/heaterPhaseOf';
import { temperatureIn } from '../model/temperatureIn';
import { BoostRow } from './BoostRow';
import { EcoSection } from './eco/EcoSection';
import { isBoosting } from './model/boost';
import { ecoProblem } from './model/ecoPlan';
import { holidayOf } from './model/holiday';
import { ModeRow } from './ModeRow';
import { TargetTemperature } from './TargetTemperature';
import { useModeSaving } from './useModeSaving';
import { useReportedMode } from './useReportedMode';

function ModesOf({ heater }: { heater: ApplianceRecord }) {
  const { macAddress, series } = heater;
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress));
  const isSolarOn = useFromAppliance((own) => isPhotovoltaicPanelActivated(valuesOf(own)), macAddress);
  const isHolidaySet = useFromAppliance((own) => holidayOf(valuesOf(own)).holiday === '1', macAddress);
  const isBoosted = useFromAppliance(isBoosting, macAddress);
  const reach = useReach(macAddress);
  const hasSolar = useAppSelector((state) => !!getSolarProvider(state));
  const modes = heaterModesOf('HW', commands);
  const draft = useDraft(useReportedMode(macAddress, modes));
  const { values, change } = draft;
  // The draft holds only a program name. If the heater's commands aren't there yet or don't
  // contain it, there is no selected mode, and saving is refused with a request to choose one.
  const selected = modes.find(({ programName }) => programName === values.programName);
  const isEco = selected?.machMode === HPWHMachMode.ECO;
  // `save` is kept apart because it needs a temperature filled in first; the rest goes to the page
  // as it is.
  const { save, ...saving } = useModeSaving(heater, isEco);

  // Gives the text key of the first obstacle, or undefined if there is none. The order matters: a
  // heater out of reach is reported before any mistake in the draft, and the eco checks need a
  // selected mode.
  function problemAt(now: Date) {
    if (!canDrive(reach)) return `APPLIANCE_DASHBOARD.${reach}_TITLE`;
    if (!selected) return 'WH.MODE_SETTINGS.CHOOSE';
    // The other modes have no times to check. They also pass without a change, so this function
    // doesn't object to starting the present mode again.
    if (!isEco) return undefined;
    // Eco mode with the same values is refused, unlike the other modes.
    if (!draft.isChanged) return 'BLOCKS.SETTINGS.NO_CHANGE';
    const { ecoKind, ecoPlan, solarPlan } = values;
    // Here only the slots count. A solar plan left in the draft from the other kind isn't checked,
    // so it can't block saving.
    if (ecoKind === 'TIMES') return ecoProblem(ecoPlan, hasFewSlots(heater));
    // The draft calls the field `timezone`, while the check expects `timezoneOffset`. The
    // remaining fields are passed on unchanged, and are also used to see on which days the plan
    // repeats.
    const { timezone: timezoneOffset, ...plan } = solarPlan;
    // After a plan for one day, only the slots would heat the water.
    return (
      planProblem({ ...plan, timezoneOffset, programName: selected.programName }, now) ??
      ecoProblem(ecoPlan, hasFewSlots(heater) && repeatedOn(plan).length === 0)
    );
  }

  // Undefined if the selected mode has no adjustable temperature; the temperature row is then left
  // out.
  const setting = temperatureIn(selected, commands, series);
  // Used as long as the draft has no temperature, as after choosing another mode, which clears it.
  // If the mode's own value is 55, the row shows 55 and the same 55 is saved. A temperature set
  // for the previous mode is never carried over.
  const ownTemperature = numberOf(definitionValue(selected?.program.parameters?.tempSel));
  // The bounds of 35 and 75 are combined with the mode's own definition. The lower end also serves
  // as the shown value if neither the draft nor the mode has a temperature.
  const range = rangeOf({ min: 35, max: 75 }, setting?.definition);
  return (
    <DraftPage
      {...saving}
      title={translate('WH.MODE_SETTINGS.TITLE')}
      draft={draft}
      problem={(now) => {
        // The current time comes from the page at each check, since a solar plan that was fine
        // earlier may no longer be so. Only a found problem is translated; undefined has to stay
        // undefined to allow saving.
        const problem = problemAt(now);
        return problem && translate(problem);
      }}
      onSave={(wanted) => save({ ...wanted, temperature: wanted.temperature ?? ownTemperature })}
    >
      {!commands && <ProgramsNote macAddress={macAddress} />}
      {isHolidaySet && <InfoBox.Standalone type="warning" description={translate('HPWH.VAC_MODE.ENDED_BY_MODE')} />}
      <ModeRow
        modes={modes}
        selected={selected}
        onChange={(programName) =>
          programName !== values.programName && change({ programName, temperature: undefined })
        }
      />
      <PageSection title={translate('GLOBALS.DASHBOARD_MENU_DRAWER.GENERAL_SETTINGS')}>
        <List.Item>
          {setting && selected && (
            <TargetTemperature
              mode={translate(selected.programName)}
              range={range}
              value={values.temperature ?? ownTemperature ?? range.min}
              // Somebody else may change the mode meanwhile, for which this temperature isn't meant.
              onChange={(temperature) => change({ programName: selected.programName, temperature })}
            />
          )}
          <Item.Info
            title={translate('HPWH.OPTION_SETTINGS.PHOTOVOLTAIC_PANE')}
            description={translate(`HPWH.MODE_SETTINGS.SUN_${isSolarOn ? 'ON' : 'OFF'}`)}
            leadingIcon={{ iconMonochromeName: PV }}
          />
          {isBoosted && <BoostRow />}
        </List.Item>
      </PageSection>
      {isEco && <EcoSection heater={heater} draft={values} onChange={change} hasSolar={hasSolar} />}
    </DraftPage>
  );
}

/** Sets the active heat-pump water heater's mode and its times. */
export function ModeSettingsScreen() {
  const heater = useApplianceRecord();
  // The key starts a new draft when another heater becomes active, so edits for one are never
  // saved to the other.
  return heater && <ModesOf key={heater.macAddress} heater={heater} />;
}
