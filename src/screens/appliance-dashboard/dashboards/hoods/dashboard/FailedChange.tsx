import { View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

/** For a control on the dark card whose last change has failed. */
export const FailedChange = () => (
  <View role="alert">
    <Typography variant="body_sm_regular" color={colors.salmonRed}>
      {translate('DS.SETTING.FAILED')}
    </Typography>
  </View>
);
