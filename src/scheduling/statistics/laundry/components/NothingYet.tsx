import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { Panel } from '../../components/Panel';

export const NothingYet = () => (
  <Panel>
    <Typography variant="body_md_regular" textAlign="center">
      {translate('STATISTICS.NOTHING_YET')}
    </Typography>
  </Panel>
);
