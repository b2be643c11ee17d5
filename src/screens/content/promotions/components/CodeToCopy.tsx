/*
 * Shows a code with a button that copies it, and reports a successful copy to the promotion's
 * flow.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { clipboard } from '@/platform/clipboard/clipboard';
import { rewardCopied } from '../promoFlow';

/**
 * The keys are also the possible outcomes, so a further outcome needs its label here.
 */
const labels = {
  idle: 'PROMO.CODE.COPY',
  copied: 'GLOBALS.GENERAL.SUCCESSFULLY_COPIED',
  failed: 'PROMO.CODE.NOT_COPIED',
};

/** The button shows whether copying has succeeded, as a toast would be hidden behind a dialog. */
export function CodeToCopy({ code }: { code: string }) {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useState<keyof typeof labels>('idle');
  async function copy() {
    const isCopied = await clipboard.copy(code);
    // The label stays at the last outcome and doesn't return to idle by itself. After a failure
    // the button can be pressed again, and a success then replaces the message.
    setOutcome(isCopied ? 'copied' : 'failed');
    // A failed copy must not count as copied, so the flow hears of successes only.
    if (isCopied) dispatch(rewardCopied());
  }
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
      <ActionButton variant="ghost" size="sm" label={translate(labels[outcome])} onPress={() => void copy()} />
    </Box>
  );
}
