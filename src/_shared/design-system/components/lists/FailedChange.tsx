import { use } from 'react';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { OfflineContext } from '../DesignSystemProvider';
import { Typography } from '../Typography';

/** For a control whose last change has failed. On a dark ground it needs another colour. */
export function FailedChange({ color }: { color?: string }) {
  const text = translate(use(OfflineContext) ? 'DS.PAGE.OFFLINE_DESCRIPTION' : 'DS.SETTING.FAILED');
  return (
    <Spoken text={text}>
      <Typography variant="body_sm_regular" color={color} colorKey="kuv_sem_color_state_error">
        {text}
      </Typography>
    </Spoken>
  );
}
