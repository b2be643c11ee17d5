import { View } from 'react-native';
import { translate } from '@/app/core/translate';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { useSpoken } from '../useSpoken';

/** For a control whose last change has failed. On a dark ground it needs another colour. */
export function FailedChange({ color }: { color?: string }) {
  const { colors } = useDesignSystem().semanticTkn;
  const text = translate('DS.SETTING.FAILED');
  useSpoken(text);
  return (
    <View role="alert">
      <Typography variant="body_sm_regular" color={color ?? colors.kuv_sem_color_state_error}>
        {text}
      </Typography>
    </View>
  );
}
