import { useEffect, useState } from 'react';
import type { SettingSection } from '@/_shared/blocks/settings-page/model/SettingRow';
import { SettingsPage } from '@/_shared/blocks/settings-page/SettingsPage';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getSmartGridPlan } from '../../../laundry/state/dashboardFacts';
import { heaterModesOf } from '../../model/heaterModes';
import { valuesOf } from '../../model/heaterPhaseOf';
import { holidayOf, holidayProblem, holidaySections, type HolidayName } from '../model/holiday';
import { announceHoliday, modesBeforeHoliday, setHoliday } from './setHoliday';

/** The reported holiday, with the mode before it. That is unknown if another phone has started the holiday. */
function useSavedHoliday(macAddress: string) {
  const saved = useFromAppliance((heater) => holidayOf(heater ? valuesOf(heater) : {}), macAddress);
  const { vacStartDate, vacEndDate } = saved;
  const [programName, setProgramName] = useState('');
  useEffect(() => {
    let isCurrent = true;
    void modesBeforeHoliday.get().then((kept) => {
      const former = kept?.[macAddress];
      const isSame = former?.vacStartDate === vacStartDate && former.vacEndDate === vacEndDate;
      if (isCurrent) setProgramName(isSame ? former.programName : '');
    });
    return () => {
      isCurrent = false;
    };
  }, [macAddress, vacStartDate, vacEndDate]);
  return { ...saved, programName };
}

/** Sets the dates of holiday mode. */
export function VacModePeriodScreen() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const hasPlan = useAppSelector((state) => !!getSmartGridPlan(state, macAddress));
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress));
  const saved = useSavedHoliday(macAddress);
  const modeAfter: SettingSection<HolidayName> = {
    rows: [
      {
        name: 'programName',
        kind: 'choice',
        title: 'HPWH.VAC_MODE.MODE_AFTER',
        choices: heaterModesOf(commands)
          .filter(({ programName }) => checkTranslationAccuracy(programName))
          .map(({ programName, program: { description } }) => ({
            value: programName,
            label: programName,
            description,
          })),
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
      problemOf={holidayProblem}
      questionOf={({ holiday }) =>
        hasPlan && holiday === '1'
          ? {
              title: 'WH_CMD&CTRL.SMART_SOLAR.CHANGE_TEMPERATURE_TITLE',
              description: 'HPWH.VAC_MODE.ENDS_PLAN',
              confirmLabel: 'GLOBALS.GENERAL.YES_CONFIRM',
            }
          : undefined
      }
      send={(values) => dispatch(setHoliday(macAddress, values))}
      onSaved={() => dispatch(announceHoliday(macAddress))}
    >
      <PagePicture name="heater-holiday" />
    </SettingsPage>
  );
}
