import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { clipboard } from '@/platform/clipboard/clipboard';

const labels = {
  idle: 'PROMO.CODE.COPY',
  copied: 'GLOBALS.GENERAL.SUCCESSFULLY_COPIED',
  failed: 'PROMO.CODE.NOT_COPIED',
};

/** The button shows whether copying has succeeded, as a toast would be hidden behind a dialog. */
export function CodeToCopy({ code }: { code: string }) {
  const [outcome, setOutcome] = useState<keyof typeof labels>('idle');
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      justifyContent="space-between"
      gap={8}
      paddingVertical={8}
      paddingHorizontal={16}
      borderRadius={16}
      backgroundColorKey="kuv_sem_color_surface_mid"
    >
      <Typography variant="title_md">{code}</Typography>
      <ActionButton
        variant="ghost"
        size="sm"
        label={translate(labels[outcome])}
        onPress={() => void clipboard.copy(code).then((isCopied) => setOutcome(isCopied ? 'copied' : 'failed'))}
      />
    </Box>
  );
}
