/*
 * Turns the known contacts and the callbacks of the caller into one list of buttons, under an
 * optional title and description. Each possible way is a row of label, icon and handler, and a row
 * without a handler is dropped. The contacts come from `useContacts`, while messaging and
 * reporting exist only if the caller passes their callbacks. If no button is left, the texts
 * decide whether anything is drawn.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { callNumber } from '@/app/core/callNumber';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { useContacts } from './useContacts';

const usualLabels = {
  call: 'ENROLLMENT_COMMON.add_appliance_error.assistance_operator',
  chat: 'ENROLLMENT_COMMON.add_appliance_error.assistance_message',
};

interface AssistanceProps {
  /** Text keys, like the labels. */
  title?: string;
  description?: string;
  /**
   * Replaces both labels at once; they are not merged with the usual ones.
   */
  labels?: typeof usualLabels;
  /** Shows call and chat even if no contact is known. */
  isAlwaysShown?: boolean;
  onMessaging?: () => void;
  onReport?: () => void;
}

/** Buttons for the available contacts, such as call and chat. */
export function Assistance(props: AssistanceProps) {
  const { title, description, labels = usualLabels, isAlwaysShown, onMessaging, onReport } = props;
  const { isLocal, phone, link } = useContacts();
  // An empty function still counts as a handler, so the button is drawn but does nothing when
  // pressed. With `undefined` the row is dropped.
  const idle = isAlwaysShown ? () => {} : undefined;
  const call = translate(labels.call);
  const ways = [
    [translate('ENROLLMENT_COMMON.SOLUTIONS.WHATSAPP_SUPPORT'), 'icon.cross.desk-service', onMessaging],
    // Not every device can call.
    [phone ? `${call}: ${phone}` : call, 'icon.cross.call', phone ? () => callNumber(phone) : idle],
    [translate(labels.chat), 'icon.cross.chat', link ? () => void openAddress(link) : idle],
    [translate('ENROLLMENT_HELP.REPORT.TITLE'), 'icon.cross.mail', onReport],
  ] as const;
  // The label is also the React key, so two ways shown together need different labels.
  const buttons = ways.flatMap(([label, icon, onPress]) =>
    onPress
      ? [<Button.Action key={label} variant="ghost" label={label} iconMonochromeName={icon} onPress={onPress} />]
      : [],
  );
  // A title would announce the buttons; a description alone helps without them.
  if (buttons.length === 0 && !isLocal && (title || !description)) return null;

  return (
    <Box gap={8}>
      {!!title && <SectionTitle variant="title_xs">{translate(title)}</SectionTitle>}
      {!!description && <Typography variant="body_md_regular">{translate(description)}</Typography>}
      {isLocal && <Typography variant="body_md_bold">{translate('AC.TROUBLESHOOTING.CONTACT_LOCAL')}</Typography>}
      {buttons.length > 0 && (
        <Box
          marginTop={12}
          paddingVertical={8}
          alignItems="flex-start"
          borderRadius={16}
          backgroundColorKey="kuv_sem_color_surface_containerLow"
        >
          {buttons}
        </Box>
      )}
    </Box>
  );
}
