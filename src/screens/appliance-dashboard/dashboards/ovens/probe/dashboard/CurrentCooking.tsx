/*
 * Shows what the probe is cooking now: its title, when it started, the temperature it started from
 * and the first target, if there is one. Everything is read from the store by the probe's id, so
 * the section appears and disappears with the cooking.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeOfDay, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { IconValueLabel } from '../components/IconValueLabel';
import { useCooking, useScale } from '../components/useProbe';
import { cookingTitle } from '../model/cookingReport';
import { currentCommandText } from './dashboardTabs';
import { probeTemperatureText } from '../model/temperatures';

export function CurrentCooking({ id }: { id: string }) {
  const cooking = useCooking(id);
  const scale = useScale(id);
  // Has to come after the hooks, which must run in the same order on each render.
  if (!cooking) return null;
  // The start time is in seconds and is multiplied by 1000 for timeOfDay, so 1700000000 becomes
  // 1700000000000. A first target of 0 means the same as none and hides its label. The
  // temperatures are converted to the probe's scale only when shown.
  const { startTimeStamp, startTemp, firstTargetTemperature } = cooking;
  return (
    <PageSection title={translate(currentCommandText.SP)}>
      <Box
        gap={12}
        padding={16}
        borderRadiusKey="kuv_sem_border_radius_lg"
        backgroundColorKey="kuv_sem_color_indicator_tertiary"
      >
        <Typography variant="body_md_bold">{cookingTitle(cooking)}</Typography>
        <Box flexDirection="row" flexWrap="wrap" gap={20}>
          <IconValueLabel
            icon={{ iconName: 'clock' }}
            title={translate('PROBE.STARTED')}
            value={timeText(timeOfDay(startTimeStamp * 1000))}
          />
          <IconValueLabel
            icon={{ iconName: 'thermometer' }}
            title={translate('PROBE.FROM')}
            value={probeTemperatureText(startTemp, scale)}
          />
          {!!firstTargetTemperature && (
            <IconValueLabel
              icon={{ iconName: 'bell' }}
              title={translate('ACCESSORY.GUIDED_COOK.STEP_1_CARD')}
              value={probeTemperatureText(firstTargetTemperature, scale)}
            />
          )}
        </Box>
      </Box>
    </PageSection>
  );
}
