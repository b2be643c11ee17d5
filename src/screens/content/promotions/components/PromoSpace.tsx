/*
 * Shows a promotion in a dialog: its picture and texts, the field for the code, and two buttons,
 * one redeeming the code and one calling `onMore`.
 */
import { memo } from 'react';
import { translate } from '@/app/core/translate';
import type { PromoContent } from '../model/PromoContent';
import { CodeField } from './CodeField';
import { PromoDialog } from './PromoDialog';
import { PromoStory } from './PromoStory';
import { useCodeEntry } from './useCodeEntry';

interface PromoSpaceProps {
  content: PromoContent;
  onMore: () => void;
  onClose: () => void;
}

/** The promotion of the first sign-in. Who has the code at hand is through in one step. */
export const PromoSpace = memo(function PromoSpace({ content, onMore, onClose }: PromoSpaceProps) {
  // Called once for both parts, as they share its local state: a second call would keep an
  // `isLoading` and an error of its own.
  const { field, button } = useCodeEntry();
  return (
    <PromoDialog
      onClose={onClose}
      buttons={{ buttonPrimary: button, buttonGhost: { label: translate('PROMO.HOW_IT_WORKS'), onPress: onMore } }}
    >
      <PromoStory picture={content.headerImage} title={content.title} description={content.description} />
      <CodeField {...field} />
    </PromoDialog>
  );
});
