/*
 * Lists the explanations of the diffuser levels, each followed by a separator, from a fixed table
 * of translation keys.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { translate } from '@/app/core/translate';

const groups = [
  { description: 'AP.RUNNING_MODE.DIFFUSER_INFO_DESCRIPTION' },
  { title: 'AP.RUNNING_MODE.SOFT_MID_LEVELS', description: 'AP.RUNNING_MODE.DIFFUSER_INFO_DESCRIPTION_SOFT_MID' },
  { title: 'AP.RUNNING_MODE.CUSTOM', description: 'AP.RUNNING_MODE.DIFFUSER_INFO_DESCRIPTION_CUSTOM' },
  { title: 'AP.MODE_DIFFUSER.LEVEL_Q_BREVIA', description: 'AP.RUNNING_MODE.DIFFUSER_INFO_DESCRIPTION_QBREVIA' },
];

/**
 * The description key is also the React key, so it has to be unique within the table. A group
 * without a title passes undefined on instead of translating it.
 */
export const DiffuserInfoContent = () =>
  groups.map(({ title, description }) => (
    <Box key={description} gap={16}>
      <ItemCore title={title && translate(title)} description={translate(description)} />
      <Separator />
    </Box>
  ));
