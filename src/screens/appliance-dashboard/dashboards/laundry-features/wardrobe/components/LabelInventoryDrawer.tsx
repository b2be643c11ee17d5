import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { translate } from '@/app/core/translate';
import type { HeaderProps } from '@/app/frame/headers/model/RouteHeader';

/** The header of a garment's form. The confirmation before leaving is part of the form. */
export const LabelInventoryDrawer = ({ title, onClosePress, onConfirmModal }: HeaderProps) => (
  <PageBar title={title && translate(title)} isLeftClose={!!onClosePress} leftAction={onClosePress ?? onConfirmModal} />
);
