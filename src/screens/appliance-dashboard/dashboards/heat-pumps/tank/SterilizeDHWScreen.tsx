/*
 * Joins the stored sterilisation parameters to the rows and rules of model/sterilisation on one
 * settings page. The saved values are what the page starts from, sterilisationProblem judges the
 * values it is given, and sending runs them through sterilisationCommand before they are
 * dispatched as appliance parameters.
 */
import { SettingsPage } from '@/_shared/blocks/settings-page/SettingsPage';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { ReachNotice } from '../ReachNotice';
import { useTemperatureRange } from '../schedules/useTemperatureRange';
import { setAwParameters } from '../setAwParameters';
import { sterilisationCommand, sterilisationProblem, sterilisationSections } from './model/sterilisation';

/** The settings for the weekly heating that kills bacteria in the tank. */
export function SterilizeDHWScreen() {
  const dispatch = useAppDispatch();
  const range = useTemperatureRange('tempSelSterilizationMode');
  // Parameters that haven't been reported still need a string here. An unknown temperature becomes
  // the lowest one of the range, whereas an unknown day isn't made up: sterilisationProblem
  // objects to it as soon as the mode is '1'.
  const saved = {
    sterilizationMode: useParameter('sterilizationMode') ?? '0',
    tempSelSterilizationMode: useParameter('tempSelSterilizationMode') ?? String(range.min),
    weekRepSterilizationMode: useParameter('weekRepSterilizationMode') ?? '',
    startTimeSterilizationMode: useParameter('startTimeSterilizationMode') ?? '',
  };
  return (
    <SettingsPage
      title={translate('ATW.DHW_DETAIL.OPTIONS.STERILIZATION')}
      sections={sterilisationSections(range)}
      saved={saved}
      problemOf={sterilisationProblem}
      send={(values) => dispatch(setAwParameters(sterilisationCommand(values)))}
    >
      <ReachNotice />
      <PagePicture name="tank-sterilisation" />
    </SettingsPage>
  );
}
