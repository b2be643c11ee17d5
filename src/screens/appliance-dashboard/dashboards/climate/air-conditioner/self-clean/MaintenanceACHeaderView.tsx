/*
 * Wraps the self-cleaning page in a layout with a fixed title and an explanation, which lists what
 * self-cleaning and the filter are about and then the meaning of each filter colour. Callers pass
 * the page's content and other frame props; the title and the explanation are set after these and
 * so can't be overridden.
 */
import { ExplainedPage } from '@/_shared/blocks/explained-page/ExplainedPage';
import { Box } from '@/_shared/design-system/components/Box';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { filterLevels } from '../model/filterLevels';

/**
 * The legend is built from filterLevels, the module that also picks the gauge's colour, so a
 * changed level shows up in both. Each level's text is its key in the list and must be unique.
 */
const Explanation = () => (
  <>
    <ItemCore title={translate('AC.SELF_CLEAN.TITLE')} description={translate('AC.SELF_CLEAN.INFO')} />
    <ItemCore title={translate('AC.SELF_CLEAN.FILTER')} description={translate('AC.SELF_CLEAN.FILTER_INFO')} />
    {filterLevels.map(({ text, color }) => (
      <Box key={text} flexDirection="row" alignItems="center" gap={8}>
        <Box width={12} height={12} borderRadius={6} backgroundColorKey={color} />
        <Typography variant="body_sm_regular">{translate(text)}</Typography>
      </Box>
    ))}
  </>
);

/** The layout of the self-cleaning page, with an explanation of its parts and colours. */
export const MaintenanceACHeaderView = (page: PageFrameProps) => (
  <ExplainedPage
    {...page}
    isLeftClose
    title={translate('AC.SELF_CLEAN.TITLE')}
    information={{ title: translate('AC.SELF_CLEAN.TITLE'), children: <Explanation /> }}
  />
);
