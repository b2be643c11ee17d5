/*
 * Edits the reported holiday and sends it to the active heat pump in one command. A holiday whose
 * last day has passed arrives here as switched off with empty dates, because useHolidayMode
 * filters it.
 */
import { SettingsPage } from '@/_shared/blocks/settings-page/SettingsPage';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ReachNotice } from '../ReachNotice';
import { setAwParameters } from '../setAwParameters';
import { useModesInForce } from '../useModesInForce';
import { holidayParameters, holidayProblem, holidaySections } from './model/holidayMode';
import { useHolidayMode } from './useReported';

/** Sets the dates of holiday mode. */
export function HolidayPage() {
  const dispatch = useAppDispatch();
  // Needed when sending: holidayParameters adds the values that end turbo or quiet mode only if
  // that mode is in force.
  const inForce = useModesInForce();
  return (
    <SettingsPage
      title={translate('ATW.HOLIDAY_MODE.NAME')}
      subtitle={translate('ATW.HOLIDAY_MODE.SUBTITLE')}
      sections={holidaySections}
      saved={useHolidayMode()}
      problemOf={holidayProblem}
      send={(values) => dispatch(setAwParameters(holidayParameters(values, inForce)))}
    >
      <ReachNotice />
      <PagePicture name="heat-pump-holiday" />
    </SettingsPage>
  );
}
