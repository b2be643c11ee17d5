/*
 * Builds the page on which a holiday is set, moved or ended. The saved values join the dates that
 * the heater reports with the mode remembered on this phone. `SettingsPage` gets them along with
 * the rules for problems and questions, sends a draft through `setHoliday` and, once it is saved,
 * lets `announceHoliday` prepare the dashboard's messages.
 */
import { useEffect, useState } from 'react';
import type { SettingSection } from '@/_shared/blocks/settings-page/model/DraftRow';
import { SettingsPage } from '@/_shared/blocks/settings-page/SettingsPage';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useSmartGridOptions } from '@/scheduling/smart-energy/useSmartGridOptions';
import { heaterModesOf } from '../../model/heaterModes';
import { valuesOf } from '../../model/heaterPhaseOf';
import { disabledCards } from '../../model/phase';
import { holidayOf, holidayProblem, holidayQuestion, holidaySections, type HolidayName } from '../model/holiday';
import { SchedulesNote } from './SchedulesNote';
import { announceHoliday, modeBeforeHoliday, setHoliday } from './setHoliday';

/** The reported holiday, with the mode and the temperature before it. */
function useSavedHoliday(macAddress: string) {
  const saved = useFromAppliance((heater) => holidayOf(valuesOf(heater)), macAddress);
  const { vacStartDate, vacEndDate } = saved;
  const [mode, setMode] = useState({ programName: '', tempSel: '' });
  // The mode is stored by its dates, so it is read again when they change. A slower answer for the
  // former dates is ignored, as it would otherwise replace the newer one.
  useEffect(() => {
    let isCurrent = true;
    void modeBeforeHoliday(macAddress, { vacStartDate, vacEndDate }).then((former) => {
      if (isCurrent) setMode(former);
    });
    return () => {
      isCurrent = false;
    };
  }, [macAddress, vacStartDate, vacEndDate]);
  // The remembered mode and temperature come last, so they replace those in `saved`. Both are ''
  // until the storage has answered.
  return { ...saved, ...mode };
}

/** Sets the dates of holiday mode. */
export function VacModePeriodScreen() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const { plan, isUnread, readAgain } = useSmartGridOptions(macAddress);
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress));
  const saved = useSavedHoliday(macAddress);
  // Setting or ending a holiday would switch the heater on.
  const { vacModeDisabled } = disabledCards({ onOffStatus: useParameter('onOffStatus', macAddress) }, {});
  const modeAfter: SettingSection<HolidayName> = {
    rows: [
      {
        name: 'programName',
        kind: 'choice',
        title: 'HPWH.VAC_MODE.MODE_AFTER',
        choices: heaterModesOf('HW', commands)
          .filter(({ programName }) => checkTranslationAccuracy(programName))
          .map(({ programName, program: { description } }) => ({
            value: programName,
            label: programName,
            description,
          })),
        // The remembered temperature belongs to the remembered mode. If that is ELEC with 45,
        // choosing ECO empties the temperature, and going back to ELEC restores 45.
        also: (mode) => ({ tempSel: mode === saved.programName ? saved.tempSel : '' }),
        // Appears once the draft switches off a holiday that is set, since a mode to return to is
        // needed only then.
        isShown: ({ holiday }) => holiday === '0' && saved.holiday === '1',
      },
    ],
  };
  return (
    <SettingsPage
      title={translate('WATER_HEATER_MENU.HOLIDAY')}
      subtitle={translate('HPWH.VAC_MODE.DESCRIPTION')}
      sections={[...holidaySections, modeAfter]}
      saved={saved}
      problemOf={(values) => (vacModeDisabled ? 'WH.DASHBOARD.SWITCH_ON_FIRST' : holidayProblem(values))}
      questionOf={(values) => {
        if (plan) return holidayQuestion(values, 'on');
        // A plan that couldn't be read may still exist, so the question warns of that while
        // another attempt starts.
        if (isUnread) readAgain();
        return holidayQuestion(values, isUnread ? 'unread' : 'off');
      }}
      send={(values) => dispatch(setHoliday(macAddress, values))}
      onSaved={() => dispatch(announceHoliday(macAddress))}
    >
      <PagePicture name="heater-holiday" />
      <SchedulesNote macAddress={macAddress} />
    </SettingsPage>
  );
}
