/*
 * Offers to start the selected program, to keep it as a favourite and, for some programs of OV and
 * MW, to schedule it. Starting hands the definition of the program to usePlainStart, which also
 * tells when the button is loading. Keeping opens a dialog that gets a command with its values
 * already worked out, while scheduling passes only the program's name on to another screen.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isMW, isOV } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { ancillaryValues, commandValues } from '@/appliances/model/commandValues';
import { plainStartChoices } from '@/appliances/model/durations/plainStart';
import { FavouriteNameDialog } from '@/programs/favourites/components/FavouriteNameDialog';
import { checkSchedulableProgram } from '@/programs/model/schedulable';
import { usePlainStart } from './usePlainStart';

/**
 * The flag isDisabled affects only the start button. A program can still be kept or scheduled
 * while the appliance can't be started.
 */
interface Props {
  programName: string;
  program: CommandDefinition;
  isDisabled: boolean;
}

/** Buttons to start the selected program or save it as a favourite. */
export function StartBar({ programName, program, isDisabled }: Props) {
  // The inset is added to the usual padding, so that the buttons stay clear of the system's own
  // area at the bottom: an inset of 34 gives 50, and none gives 16.
  const { bottom } = useSafeAreaInsets();
  // The type decides about the button for a later start, together with the typology of the
  // program's delayTime. A program without that parameter passes undefined to the check.
  const type = useAppSelector(getActiveApplianceType);
  const { start, isStarting } = usePlainStart();
  const [isNaming, setIsNaming] = useState(false);
  // Built for the favourite only. It uses the choices of a plain start, so that the favourite
  // holds concrete values instead of the definition with its ranges and defaults. A change to it
  // doesn't affect what the start button sends.
  const command = {
    programName,
    parameters: commandValues(program.parameters, { choices: plainStartChoices(program) }),
    ancillaryParameters: ancillaryValues(program.ancillaryParameters),
  };
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      paddingBottom={bottom + 16}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <Button.Icon
        variant="secondary"
        iconMonochromeName="icon.common.favorite-outline"
        accessibilityLabel={translate('APPLIANCE_DASHBOARD.KEEP')}
        onPress={() => setIsNaming(true)}
        testID="keep-program"
      />
      {(isOV(type) || isMW(type)) && checkSchedulableProgram(program.parameters?.delayTime?.typology) && (
        <Button.Icon
          variant="secondary"
          iconMonochromeName="icon.cross.schedule"
          accessibilityLabel={translate('SCHEDULES.START_LATER')}
          onPress={() =>
            NavigationService.navigate(Screen.ScheduleProgram, {
              lastProgram: { command: { programName } },
              originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD,
            })
          }
          testID="start-later"
        />
      )}
      <FavouriteNameDialog isVisible={isNaming} command={{ command }} onClose={() => setIsNaming(false)} />
      <Box flex={1}>
        <Button.Action
          isFullWidth
          variant="primaryBrand"
          label={translate('APPLIANCE_DASHBOARD.START')}
          isDisabled={isDisabled}
          isLoading={isStarting}
          onPress={() => start({ definition: program })}
          testID="start-program"
        />
      </Box>
    </Box>
  );
}
