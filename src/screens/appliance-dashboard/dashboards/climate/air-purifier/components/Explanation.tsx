/*
 * Shows a help sheet whose visibility is kept in the route's parameters instead of in state, so
 * the header can open it without sharing anything else with the page. The paragraphs are their own
 * React keys, so their texts have to differ.
 */
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';

/** An explanation of the page. The header's help button opens it by the route parameter `open`. */
export function Explanation({ title, paragraphs }: { title: string; paragraphs: readonly string[] }) {
  // May be undefined, which leaves the sheet closed.
  const { open } = useKuvRoute<'COAlert' | 'QBreviaReminder'>().params;
  // The sheet stays visible until the parameter is overwritten.
  const close = () => NavigationService.setParams({ open: false });
  return (
    <BottomSheet.Standard
      isVisible={open === true}
      title={title}
      onClose={close}
      primaryButton={{ label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: close }}
    >
      {paragraphs.map((text) => (
        <Typography key={text} variant="body_md_regular">
          {text}
        </Typography>
      ))}
    </BottomSheet.Standard>
  );
}
