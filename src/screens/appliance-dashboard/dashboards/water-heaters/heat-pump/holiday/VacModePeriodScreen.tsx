import { SettingsPage } from '@/_shared/blocks/settings-page/SettingsPage';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getSmartGridPlan } from '../../../laundry/state/dashboardFacts';
import { valuesOf } from '../../model/heaterPhaseOf';
import { holidayOf, holidayProblem, holidaySections } from '../model/holiday';
import { announceHoliday, setHoliday } from './setHoliday';

/** Sets the dates of holiday mode. */
export function VacModePeriodScreen() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const hasPlan = useAppSelector((state) => !!getSmartGridPlan(state, macAddress));
  const saved = useFromAppliance((heater) => holidayOf(heater ? valuesOf(heater) : {}));
  return (
    <SettingsPage
      title={translate('WATER_HEATER_MENU.HOLIDAY')}
      subtitle={translate('HPWH.VAC_MODE.DESCRIPTION')}
      sections={holidaySections}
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
