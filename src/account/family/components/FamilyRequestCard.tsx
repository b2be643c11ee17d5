/*
 * Shows a person's request with one button to accept and one to deny it, leaving both answers to
 * the parent.
 */
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { translate } from '@/app/core/translate';

/**
 * Both buttons are disabled together while isAnswering is set, so an accept can't be followed by a
 * deny under way.
 */
interface FamilyRequestCardProps {
  name: string;
  email: string;
  onConfirmPress: () => void;
  onCancelPress: () => void;
  /** While the answer is on its way. */
  isAnswering?: boolean;
}

/** Somebody who wants to join the family. */
export const FamilyRequestCard = (props: FamilyRequestCardProps) => (
  <Cards.Feature
    variant="service"
    title={props.name}
    description={props.email}
    button={{
      label: translate('GLOBALS.GENERAL.ACCEPT'),
      onPress: props.onConfirmPress,
      isDisabled: props.isAnswering,
    }}
    buttonSecondary={{
      label: translate('GLOBALS.GENERAL.DENY'),
      onPress: props.onCancelPress,
      isDisabled: props.isAnswering,
    }}
  />
);
