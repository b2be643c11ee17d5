import { Fragment, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { isNotLastElement, type DrawerItem } from '../model/helpDrawerItems';

/** A page whose header has a question mark that explains it. Without anything to explain there is none. */
export function PageWithHelp({ items, ...page }: PageFrameProps & { items: readonly DrawerItem[] }) {
  const [isOpen, setIsOpen] = useState(false);
  const shown = items.filter((item) => item.title);
  const help: PageFrameProps['action'] = {
    iconMonochromeName: 'icon.cross.help',
    accessibilityLabel: translate('GLOBALS.GENERAL.HELP'),
    onPress: () => setIsOpen(true),
  };
  return (
    <>
      <PageFrame {...page} action={shown.length > 0 ? help : undefined} />
      <BottomSheet.Standard title={translate('HELP_DRAWER.TITLE')} isVisible={isOpen} onClose={() => setIsOpen(false)}>
        {shown.map(({ icon, title: name = '', description = '' }, index) => (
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
        ))}
      </BottomSheet.Standard>
    </>
  );
}
