/*
 * Turns a list of drawer items into the explanation that `ExplainedPage` offers, with the
 * remaining props going to that page. Items without a title are dropped first, and the rest are
 * translated and laid out with separators between them. If none remain, no information is passed.
 */
import { Fragment } from 'react';
import { ExplainedPage } from '@/_shared/blocks/explained-page/ExplainedPage';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { isNotLastElement, type DrawerItem } from '../model/helpDrawerItems';

/** A page that explains itself item by item. */
export function PageWithHelp({ items, ...page }: PageFrameProps & { items: readonly DrawerItem[] }) {
  // Filtering comes before the layout, so that the separators are counted on what is really shown.
  // Of two shown items, index 0 gets a separator and index 1 doesn't. The title key is the React
  // key as well, so titles must differ within a list.
  const shown = items.filter((item) => item.title);
  const children = shown.map(({ icon, title: name = '', description = '' }, index) => (
    <Fragment key={name}>
      <Box flexDirection="row" gap={16} paddingVertical={12}>
        {icon && <IconMonochrome name={icon} size="md" />}
        <Box flex={1} gap={2}>
          <Typography variant="body_md_bold">{translate(name)}</Typography>
          <Typography variant="body_md_regular">{translate(description)}</Typography>
        </Box>
      </Box>
      {isNotLastElement(index, shown) && <Separator />}
    </Fragment>
  ));
  return (
    <ExplainedPage
      {...page}
      information={shown.length > 0 ? { title: translate('HELP_DRAWER.TITLE'), children } : undefined}
    />
  );
}
