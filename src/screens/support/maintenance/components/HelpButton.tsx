/*
 * Draws the button that opens instructions, or nothing without a handler, so helpFor's result can
 * be passed straight in.
 */
import { Button } from '@/_shared/design-system/components/button/Button';
import { translate } from '@/app/core/translate';

export const HelpButton = ({ onPress }: { onPress: (() => void) | undefined }) =>
  onPress && <Button.Action size="sm" variant="ghost" label={translate('MAINTENANCE.SHOW_HOW')} onPress={onPress} />;
