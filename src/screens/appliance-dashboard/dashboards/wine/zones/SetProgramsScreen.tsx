/*
 * Lets the user edit the program and temperature of a cellar's zones on one page. The reported
 * values become a draft in whole degrees of the display unit, and one block per shown zone changes
 * its part of it. Saving dispatches the draft together with the reported values, then leaves the
 * page.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Box } from '@/_shared/design-system/components/Box';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useTemperatureUnit } from '@/appliances/hooks/useTemperatureUnit';
import { MoreRows } from '../../../components/MoreRows';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { ReachNotes } from '../../../components/ReachNotes';
import { useOutOfReachReason } from '../../../components/useOutOfReachReason';
import { useReach } from '../../../components/useReach';
import { getIsMonoZone } from '../state/wineSelectors';
import { SetProgramZoneParameters } from './components/SetProgramZoneParameters';
import { convertReadWCTemp } from './model/temperatures';
import type { ZoneDraft } from './model/zoneDraft';
import { sectionsOf, titleOfZones, type WCSection } from './model/zones';
import { sendZones } from './sendZones';
import { useWinePrograms, useZone } from './useZone';

/** Sets the type of wine and the temperature for each zone. */
export function SetPrograms() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const cellar = useApplianceRecord();
  const reach = useReach();
  const outOfReach = useOutOfReachReason();
  const programs = useWinePrograms();
  const unit = useTemperatureUnit();
  const isMonoZone = useAppSelector(getIsMonoZone);
  const sections = sectionsOf(isMonoZone);
  // Both hooks run even for a cellar with one zone, because React needs the same hooks in the same
  // order on every render. Which zones appear is decided by sections alone.
  const zones = { UPPER_ZONE: useZone('UPPER_ZONE'), LOWER_ZONE: useZone('LOWER_ZONE') };
  // Targets arrive in °C: 12 becomes 54 in °F. One that can't be read as a number leaves degrees
  // undefined, which disables the zone's stepper.
  const draftOfZone = ({ program, target }: (typeof zones)[WCSection]): ZoneDraft => ({
    program,
    degrees: convertReadWCTemp(target, unit),
  });
  // Computed on each render from the latest zone values, in the same shape and rounding as the
  // draft.
  const saved = { UPPER_ZONE: draftOfZone(zones.UPPER_ZONE), LOWER_ZONE: draftOfZone(zones.LOWER_ZONE) };
  const draft = useDraft<Record<WCSection, ZoneDraft>>(saved);

  function save() {
    // The degrees are still in the display unit here, so the unit has to go along. Both records
    // hold both zones, even if only one is shown.
    dispatch(sendZones(draft.values, saved, unit));
    // Leaves right after the dispatch, without waiting for a result.
    NavigationService.goBack();
  }

  // Being out of reach takes precedence over an unchanged draft as the problem shown. Each block
  // reports only its own zone's key to draft.change.
  return (
    <DraftPage
      title={translate(titleOfZones(isMonoZone))}
      draft={draft}
      saveLabel={translate('WC.SET_PROGRAM.SAVE')}
      problem={outOfReach ?? (draft.isChanged ? undefined : translate('WC.SET_PROGRAM.NOTHING_CHANGED'))}
      onSave={save}
    >
      <Box gap={16}>
        <ReachNotes macAddress={macAddress} reach={reach} />
        {programs.length === 0 && <ProgramsNote macAddress={macAddress} />}
        {sections.map((section) => (
          <SetProgramZoneParameters
            key={section}
            section={section}
            isMonoZone={isMonoZone}
            programs={programs}
            unit={unit}
            current={zones[section].current}
            draft={draft.values[section]}
            onChange={(changed) => draft.change({ [section]: changed })}
          />
        ))}
        {cellar && <MoreRows appliance={cellar} hasPrograms={programs.length > 0} />}
      </Box>
    </DraftPage>
  );
}
