import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { unitInSight } from '@/appliances/model/laundryUnits';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import { minutesLeftNow } from '@/appliances/model/phases/minutesLeft';
import { AppliancePicture } from './AppliancePicture';
import { PhaseButtons } from './PhaseButtons';
import { ProgramProgress } from './ProgramProgress';

interface Props {
  appliance: Appliance;
  phase: string | undefined;
  /** Offline, or without remote control. */
  isOutOfReach: boolean;
}

/** The appliance with what it does now, the time left, and what can be done about it. */
export function StatusPanel({ appliance, phase, isOutOfReach }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  const { applianceTypeName, lastShadow } = appliance;
  const description = getAppliancePhase(phase, undefined, applianceTypeName, appliance.unitName);
  const title = isContentsOnly(appliance)
    ? 'APPLIANCE_DASHBOARD.CONTENTS_ONLY_TITLE'
    : (description.title ?? 'WASHING_CMD&CTRL.PHASE_READY.TITLE');
  const isRunning = description.variantProgressBar === 'running';
  const isTimed = isRunning || description.variantProgressBar === 'paused';
  const isStale = useAppSelector((state) => liveSlice.selectors.getStaleSince(state) !== null);
  const isCalm = isOutOfReach || isStale;
  const unitName = unitInSight(appliance);
  const minutes = useNow((now) =>
    isTimed ? minutesLeftNow(lastShadow?.parameters ?? {}, { unitName, isRunning, now }) : null,
  );
  const endsAt = useNow((now) => (isRunning && minutes ? format(now + minutes * 60_000, 'HH:mm') : null));

  return (
    <Box
      alignItems="center"
      gap={16}
      padding={24}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
      borderRadiusKey="kuv_sem_border_radius_xl"
    >
      <View style={isCalm && styles.calm}>
        <AppliancePicture appliance={appliance} isWorking={isRunning && !isCalm} />
      </View>
      <View style={styles.texts}>
        <View accessibilityLiveRegion="polite">
          <Typography variant={minutes ? 'body_md_bold' : 'title_md'} textAlign="center" testID="phase">
            {translate(title)}
          </Typography>
        </View>
        {minutes ? (
          <Typography variant="title_lg" testID="time-left">
            {isStale && '~ '}
            {hoursAndMinutes(minutes)}
          </Typography>
        ) : null}
        {endsAt && (
          <Typography variant="body_sm_regular" color={colors.kuv_sem_color_onSurface_secondary}>
            {translate('APPLIANCE_DASHBOARD.ENDS_AT', { time: endsAt })}
          </Typography>
        )}
      </View>
      {minutes ? <ProgramProgress appliance={appliance} minutesLeft={minutes} /> : null}
      {isTransitional(phase) && <Spinner color={colors.kuv_sem_color_indicator_primary} />}
      <PhaseButtons applianceType={applianceTypeName} phase={description} isDisabled={isOutOfReach} />
    </Box>
  );
}

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: 4 },
  calm: { opacity: 0.5 },
});
