import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { colors as legacy } from '@/_shared/design-system/model/legacyColors';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { PurifierAroma, PurifierStop } from '@/generated/icons/airPurifier';
import { IconListRow } from '../components/IconListRow';
import { Question } from '../components/Question';
import { diffuserLevelOf } from '../model/diffuserLevels';
import { airPurifierSlice } from '../state/airPurifierSlice';

/** The session that runs, and the way to end it. */
export function AromaSession({ isDisabled }: { isDisabled: boolean }) {
  const dispatch = useAppDispatch();
  const level = diffuserLevelOf(useParameter('aromaStatus'));
  const minutes = numberOf(useParameter('aromaTimeLeft'));
  const [isAsking, setIsAsking] = useState(false);
  // A question about a session that has ended must not come back with the next one.
  if (!level && isAsking) setIsAsking(false);
  if (!level) return null;

  return (
    <Box
      backgroundColor={isDisabled ? legacy.solidWhite : legacy.veniceBlu}
      borderRadiusKey="kuv_sem_border_radius_lg"
      paddingHorizontal={16}
    >
      <IconListRow
        title={translate('AP.DASHBOARD.AROMA_SESSION', { level: translate(level.title) })}
        subtitle={minutes ? translate('AP.DASHBOARD.TIME_LEFT', { time: hoursAndMinutes(minutes) }) : undefined}
        icon={PurifierAroma}
        rightIcon={PurifierStop}
        accessibilityHint={translate('AP.AROMA_MODAL.END_SESSION')}
        disabledButton={isDisabled}
        onPress={() => setIsAsking(true)}
      />
      <Question
        isVisible={isAsking}
        title={translate('AP.AROMA_MODAL.CHANGE_MODE')}
        description={translate('AP.AROMA_MODAL.END_SESSION_SUBTITLE')}
        confirmLabel={translate('AP.AROMA_MODAL.END_SESSION')}
        cancelLabel={translate('AP.AROMA_MODAL.KEEP_RUNNING')}
        onConfirm={() => dispatch(airPurifierSlice.actions.setAromaDiffuserParam({ value: '' }))}
        onClose={() => setIsAsking(false)}
      />
    </Box>
  );
}
