import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

/** A card's title with a help button that explains its values. */
export const InfoHeading = ({ title, onPressInfo }: { title: string; onPressInfo: () => void }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    gap={8}
    marginTop={-8}
    marginBottom={-8}
    marginRight={-8}
  >
    <Box flex={1}>
      <Typography variant="body_md_bold">{title}</Typography>
    </Box>
    <Button.Icon
      variant="ghost"
      iconMonochromeName="icon.cross.help"
      accessibilityLabel={translate('DS.GENERAL.MORE_INFO')}
      onPress={onPressInfo}
      testID="explain"
    />
  </Box>
);
