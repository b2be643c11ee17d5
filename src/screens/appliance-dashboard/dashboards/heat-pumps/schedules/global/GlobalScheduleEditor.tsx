/*
 * Shows the form for a whole-pump schedule and builds the request that saves it. The draft from
 * useGlobalDraft becomes row values through valuesOfDraft, and an edit of a row goes back through
 * draftOfValues into draft.change. The mode is chosen on a page of its own, which changes the same
 * draft. SchedulePage receives problemNow, which names what is missing, and requestOf, which
 * checks for overlaps and then returns an insert, a change, or undefined when nothing can be sent.
 */
import { useState } from 'react';
import { SettingSections } from '@/_shared/blocks/settings-page/SettingSections';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { phoneZoneRow } from '@/scheduling/forms/phoneZoneRow';
import { editedParts } from '@/scheduling/model/editedParts';
import type { GlobalSchedule } from '@/services/model/records/heatPump';
import { useWaterWarning } from '../../../water-heaters/useWaterWarning';
import { caresFor, modeOf } from '../../model/heatPumpModes';
import { airToWaterSlice } from '../../state/airToWaterSlice';
import { useConfigSetupChecker } from '../../useConfigSetupChecker';
import { draftOfValues, globalSections, valuesOfDraft } from '../model/globalRows';
import { checkGlobalScheduleOverlap, globalProblem, recordOfDraft } from '../model/globalSchedule';
import { NameRow } from '../NameRow';
import { SchedulePage } from '../SchedulePage';
import { useTemperatureRange } from '../useTemperatureRange';
import { useGlobalDraft } from './useGlobalDraft';

const { insertAtwSchedule, changeAtwSchedule } = airToWaterSlice.actions;

/** Edits a mode for the whole heat pump, at the same time on each day of a period. */
export function GlobalScheduleEditor({ stored }: { stored?: GlobalSchedule }) {
  const schedules = useAppSelector(airToWaterSlice.selectors.getSchedules);
  const zones = useAppSelector(airToWaterSlice.selectors.getZones);
  const { checkConfigSetup } = useConfigSetupChecker();
  // Both hooks run before `includes` looks at the results. Joined with ||, the second would be
  // skipped whenever the first gives '1', which breaks React's order of hooks.
  const isShiftedByHand = [useParameter('manualCurveZ1'), useParameter('manualCurveZ2')].includes('1');
  const ranges = {
    tempSelZ1: useTemperatureRange('tempSelZ1'),
    tempSelZ2: useTemperatureRange('tempSelZ2'),
    tempSelDhw: useTemperatureRange('tempSelDhw'),
  };
  const draft = useGlobalDraft(stored);
  // Kept from the first render, so a later update of the prop doesn't move the baseline against
  // which requestOf compares the edits.
  const [opened] = useState(stored);
  const [overlaps, setOverlaps] = useState(false);

  // The same needs decide which rows globalSections shows and which fields globalProblem demands,
  // so nothing is demanded that has no row.
  const needs = { hasZone2: checkConfigSetup('ZONES'), hasManualCurve: isShiftedByHand };
  // onChange lays the changed fields over this full set, as draftOfValues rebuilds the period,
  // times and intensity whole and would lose the fields left out.
  const values = valuesOfDraft(draft.values);
  const { machMode, tempSelDhw } = draft.values.command ?? {};
  const mode = modeOf(machMode);
  const warning = useWaterWarning(caresFor('Dhw', machMode) ? numberOf(tempSelDhw) : undefined);

  const problemNow = () => globalProblem(draft.values, needs, stored);

  function requestOf() {
    // The schedule's own key is passed so that it doesn't collide with its stored self.
    const hasFreeTime = !checkGlobalScheduleOverlap(draft.values, schedules, stored?.SK);
    setOverlaps(!hasFreeTime);
    // This is false for an overlap and undefined for an incomplete draft; both end without a
    // request.
    const record = hasFreeTime && recordOfDraft(draft.values, stored?.SK);
    if (!record) return undefined;
    if (!opened) return insertAtwSchedule(record);
    const { SK, macAddress } = opened;
    // Both sides go through recordOfDraft, so a trimmed name or a filled-in timezone isn't taken
    // for an edit. An incomplete opened schedule is compared as an empty record.
    const parts = editedParts(record, recordOfDraft(opened) ?? {});
    return changeAtwSchedule({ SK, macAddress, parts, shown: record });
  }
  return (
    <SchedulePage stored={stored} draft={draft} problemOf={problemNow} requestOf={requestOf}>
      <List.Item>
        <NameRow name={draft.values.name ?? ''} onChange={(name) => draft.change({ name })} />
        <Item.Semantic
          title={translate('ATW.GLOBAL_SCHEDULE.MODE')}
          description={translate(mode?.title ?? 'ATW.GLOBAL_SCHEDULE.MODE_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.power-settings' }}
          interactionType="navigation"
          onPress={() => NavigationService.navigate('HeatPumpModes', { isFromSchedule: true })}
          testID="mode"
        />
        {phoneZoneRow({
          stored: stored?.timezone,
          value: draft.values.timezone,
          onChange: (timezone) => draft.change({ timezone }),
        })}
      </List.Item>
      <SettingSections
        sections={globalSections(draft.values, needs, ranges, zones)}
        values={values}
        onChange={(changed) => draft.change(draftOfValues({ ...values, ...changed }, draft.values))}
      />
      {warning && <InfoBox.Standalone type="warning" description={warning} />}
      <Popup.Standard
        isVisible={overlaps}
        contents={[
          {
            title: translate('ATW.GLOBAL_SCHEDULE.OVERLAP_TITLE'),
            description: translate('ATW.GLOBAL_SCHEDULE.OVERLAP_DESCRIPTION'),
          },
        ]}
        primaryButton={{ label: translate('ATW.GLOBAL_SCHEDULE.CHANGE_TIME'), onPress: () => setOverlaps(false) }}
        onCloseHandler={() => setOverlaps(false)}
      />
    </SchedulePage>
  );
}
