/*
 * Adapts PageBar to the header that a flow expects, and opens the help in a popup.
 */
import type { ComponentProps } from 'react';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import type { GuidedFlow } from './GuidedStep';

/** The cross closes the flow, and the question mark explains what the flow is for. */
export function GuidedSpecialProgramsHeader({ title, help, onLeftIconPress }: ComponentProps<GuidedFlow['Header']>) {
  const { immersivePopupV2 } = useNotification();
  // Expects a text key, unlike `title`, which arrives translated. The popup's button has an empty
  // handler, as it has nothing to do but acknowledge.
  const explain = (key: string) =>
    immersivePopupV2('', {
      contents: [{ title, description: translate(key) }],
      primaryButton: { label: translate('GLOBALS.GENERAL.GOT_IT'), onPress() {} },
    });
  // Without a help key, the bar gets no right action.
  return (
    <PageBar
      title={title}
      isLeftClose
      leftAction={onLeftIconPress}
      rightAction={help ? () => explain(help) : undefined}
      rightIconName="icon.cross.help"
      rightAccessibilityLabel={translate('GLOBALS.GENERAL.HELP')}
    />
  );
}
