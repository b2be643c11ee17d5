/*
 * Shows a single page of the tutorial component as a popup, with one of two sets of text keys. The
 * battery flag selects the set and the illustration, while the buttons call the same two actions
 * in both cases. Memoising helps only if the caller passes stable callbacks.
 */
import { memo } from 'react';
import { Tutorial } from '@/_shared/blocks/tutorial/Tutorial';
import { translate } from '@/app/core/translate';

interface PluggedProbeModalProps {
  confirmAction: () => void;
  cancelAction: () => void;
  outOfBattery?: boolean;
  /** Without it, closing the popup calls `confirmAction`. */
  closeModal?: () => void;
}

const plugged = {
  title: 'OV.COMMON.PROBE_PLUGGED_DESCRIPTION',
  description: 'OV.COMMON.PROBE_PLUGGED_DESCRIPTION_SUBTITLE',
  confirm: 'GLOBALS.GENERAL.YES_I_DID',
  cancel: 'GLOBALS.GENERAL.DISABLE',
};
const drained = {
  title: '',
  description: 'OV.COMMON.PROBE_OUT_OF_BATTERY',
  confirm: 'IH_PROBE_ERROR.CONFIRM_LABEL',
  cancel: '',
};

/**
 * An empty key is returned as it is, without a lookup.
 */
const text = (key: string) => key && translate(key);

/** Asks whether the probe is in the food, or warns that its battery is empty. */
export const PluggedProbeModal = memo(function PluggedProbeModal(props: PluggedProbeModalProps) {
  // The default applies only to undefined. A caller for whom closing must not count as a
  // confirmation has to pass its own `closeModal`.
  const { confirmAction, cancelAction, outOfBattery, closeModal = confirmAction } = props;
  const { title, description, confirm, cancel } = outOfBattery ? drained : plugged;
  return (
    <Tutorial
      isVisible
      hidePageNumber
      items={[
        { title: text(title), description: text(description), illustrationName: outOfBattery ? 'DANGER' : undefined },
      ]}
      titleMaxLines={5}
      carouselWidth={262}
      confirmButtonText={text(confirm)}
      confirmButtonAction={confirmAction}
      cancelButtonText={text(cancel)}
      cancelButtonAction={cancelAction}
      completeTutorial={closeModal}
    />
  );
});
