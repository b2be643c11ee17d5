/*
 * Renders an optional title and subtitle above a list of instructions, each with a counter beside
 * its text. The numbers come from the position in the array, so reordering the texts renumbers
 * them.
 */
import { memo } from 'react';
import { KitBox } from '@/_shared/design-system/components/layout/KitBox';
import { KitTypography } from '@/_shared/kuv-ui/components/kit/KitTypography';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { StepCounter } from './StepCounter';

interface NumberedListProps {
  /**
   * Each text is also the React key of its row, so the same instruction must not appear twice. If
   * the list is missing, no rows are drawn and the headings still show.
   */
  numberedListData?: readonly string[];
  title?: string;
  subtitle?: string;
}

/** Instructions, one after the other. */
export const NumberedList = memo(function NumberedList({ numberedListData, title, subtitle }: NumberedListProps) {
  // Positions start at 0 and the counter at 1, so the second text is shown with 2. Empty headings
  // are left out, but the box around them and its margin remain.
  return (
    <KitBox borderRadius="8px" padding="16px">
      <KitBox marginLeft="8px" marginBottom="8px">
        {!!title && (
          <KitTypography size="16px" lineHeight="28px" weight="bold">
            {capitalizeFirstLetter(title)}
          </KitTypography>
        )}
        {!!subtitle && (
          <KitTypography size="14px" lineHeight="24px">
            {capitalizeFirstLetter(subtitle)}
          </KitTypography>
        )}
      </KitBox>
      <KitBox marginLeft="8px" gap="12px">
        {numberedListData?.map((text, place) => (
          <KitBox key={text} flexDirection="row">
            <StepCounter index={place + 1} />
            <KitBox flex={1}>
              <KitTypography size="14px" lineHeight="24px">
                {capitalizeFirstLetter(text)}
              </KitTypography>
            </KitBox>
          </KitBox>
        ))}
      </KitBox>
    </KitBox>
  );
});

NumberedList.displayName = 'NumberedList';
