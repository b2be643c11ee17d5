import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { translate } from '@/app/core/translate';
import type { HeaderProps } from '@/app/frame/headers/model/RouteHeader';

/** The bar of a garment's form. The form itself asks before anything is lost, however it's left. */
export const LabelInventoryDrawer = ({ title, drawerContent, onClosePress, onConfirmModal }: HeaderProps) => (
  <PageBar
    title={title && translate(title)}
    isLeftClose={drawerContent === 'NEW_GARMENT'}
    leftAction={onClosePress ?? onConfirmModal}
  />
);
