/*
 * Shows a centred text in a panel, which the sections use in place of a graph when they have no
 * data.
 */
import { Typography } from '@/_shared/design-system/components/Typography';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { translate } from '@/app/core/translate';

export const NothingYet = () => (
  <Panel>
    <Typography variant="body_md_regular" textAlign="center">
      {translate('STATISTICS.NOTHING_YET')}
    </Typography>
  </Panel>
);
