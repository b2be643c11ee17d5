import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';

/** A list's header: the number of entries, and a button that adds one. */
export const CountLine = ({ text, add }: { text: string; add?: Omit<ButtonRecord, 'label'> }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={40}>
    <SectionTitle variant="body_md_bold">{text}</SectionTitle>
    {add && (
      <Button.Action
        {...add}
        size="sm"
        variant="secondary"
        iconMonochromeName="icon.cool.add"
        label={translate('GLOBALS.GENERAL.ADD')}
      />
    )}
  </Box>
);
