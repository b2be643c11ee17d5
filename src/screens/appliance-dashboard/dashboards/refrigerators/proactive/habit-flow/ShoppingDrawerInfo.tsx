/*
 * Explains the shopping mode in a bottom sheet whose visibility is controlled entirely by the
 * caller.
 */
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

/**
 * The title is put in capitals after the translation, so the text it shares with the menu can keep
 * its normal spelling.
 */
export const ShoppingDrawerInfo = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <BottomSheet.Standard
    isVisible={isOpen}
    onClose={onClose}
    title={translate('REF.DASHBOARD_MENU.PROACTIVE_TEMPERATURE').toUpperCase()}
  >
    <Typography variant="body_md_regular">{translate('REF.PROFILE_HABIT.DRAWER_INFO')}</Typography>
  </BottomSheet.Standard>
);
