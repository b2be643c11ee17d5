/*
 * Shows the temperature and the remaining time as the appliance reports them, apart from the draft
 * that is being edited. The values come from hooks on the appliance's state, so they don't change
 * when the user selects something else.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { translate } from '@/app/core/translate';
import { NO_VALUE, temperatureText } from '@/app/core/units';
import { useAppSelector } from '@/app/core/hooks';
import { useMinutesLeft } from '@/appliances/hooks/useMinutesLeft';
import { useParameter } from '@/appliances/hooks/useParameter';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { isHeating } from '../../dashboard/model/runningCommand';
import { convertMinutesToHHMM } from '../../options/model/convertMinutesToHHMM';
import { ProgramDetailsInfo } from '../../options/ProgramDetailsInfo';

/** The current values of the running program, shown while it's being changed. */
export function RunningFigures() {
  // Undefined leaves out the temperature's figure, but a reported zero is still shown.
  const temperature = useParameter('temp');
  // The time's figure always stays: unknown minutes are treated as 0, and if that gives an empty
  // text, `NO_VALUE` takes its place.
  const minutesLeft = useMinutesLeft(isHeating(useAppSelector(activeApplianceStatus)));
  return (
    <Box flexDirection="row" justifyContent="center" gap={32}>
      {temperature !== undefined && (
        <ProgramDetailsInfo
          svgComponent={<IconMonochrome name="icon.cross.temperature" />}
          description={translate('COOKING_DETAIL.INSIDE')}
          value={temperatureText(temperature)}
        />
      )}
      <ProgramDetailsInfo
        svgComponent={<IconMonochrome name="icon.cross.time" />}
        description={translate('COOKING_DETAIL.TIME_LEFT')}
        value={convertMinutesToHHMM(minutesLeft ?? 0) || NO_VALUE}
      />
    </Box>
  );
}
