/*
 * Shows a question or message with an optional picture, sections of text and checkboxes, and up to
 * three buttons. A tick is stored here and also reported to the section's `onPress`. The primary
 * button goes through `confirm`, which holds the caller's action back while a required checkbox is
 * unticked and turns on the error messages instead.
 */
import { useState } from 'react';
import type { PopupSection, PopupStandardProps } from '../../model/PopupStandardProps';
import { Box } from '../Box';
import { ButtonGroup } from '../button/ButtonGroup';
import { useDesignSystem } from '../DesignSystemProvider';
import { Illustration } from '../icon/Illustration';
import { Checkbox } from '../input/Checkbox';
import { SectionTitle } from '../SectionTitle';
import { Typography } from '../Typography';
import { Picture } from '../layout/Picture';
import { CustomModal } from './CustomModal';
import { PopupCard } from './PopupCard';
import { usePictureRoom } from './usePictureRoom';

/** The label is part of the key, since another checkbox may appear at the same index. */
const nameOf = ({ checkbox }: PopupSection, index: number) => `${index} ${checkbox?.label}`;

export function PopupStandardContent({
  contents,
  illustrationName,
  mediaUrl,
  primaryButton,
  secondaryButton,
  ghostButton,
  onCloseHandler,
  isVisible = true,
}: PopupStandardProps) {
  const { popup } = useDesignSystem().componentTkn;
  // A window 480 high leaves 480 - 340 = 140 for the picture, which is below 152 and so selects
  // the "md" illustration.
  const { maxHeight, illustrationSize } = usePictureRoom();
  // Callers pass the dialog's content only once, so the state of the checkboxes is held here.
  const [ticked, setTicked] = useState<Record<string, boolean>>({});
  // Set by the first refused confirmation, so no error is shown before the user has tried. It
  // stays set, so unticking a required checkbox later shows its error at once.
  const [hasTried, setHasTried] = useState(false);

  // The user's own choice wins over the initial `isSelected`. With `??`, a stored `false` counts
  // as a choice, so a checkbox that started ticked can be unticked.
  const isTicked = (section: PopupSection, index: number) =>
    ticked[nameOf(section, index)] ?? !!section.checkbox?.isSelected;
  // Sections without a checkbox, or with an optional one, are never missing.
  const isMissing = (section: PopupSection, index: number) => !!section.checkbox?.required && !isTicked(section, index);
  // With empty `contents` nothing is missing, so the press goes straight to the caller.
  const confirm = () => (contents.some(isMissing) ? setHasTried(true) : primaryButton?.onPress());

  const tick = (section: PopupSection, index: number, isSelected: boolean) => {
    const name = nameOf(section, index);
    setTicked({ ...ticked, [name]: isSelected });
    section.checkbox?.onPress(isSelected);
  };

  // A lone secondary button takes the ghost slot. With both given, each keeps its own. A
  // description may be one text or a list: "a" becomes ["a"], ["a", "b"] stays two paragraphs, and
  // none gives an empty list.
  return (
    <CustomModal isVisible={isVisible} onClose={onCloseHandler} accessibilityLabel={contents[0]?.title}>
      <PopupCard
        onClose={onCloseHandler}
        footer={
          <ButtonGroup
            buttonPrimary={primaryButton && { ...primaryButton, onPress: confirm }}
            // Of two buttons, the "no" is the lower one, as in every question.
            buttonSecondary={ghostButton && secondaryButton}
            buttonGhost={ghostButton ?? secondaryButton}
          />
        }
      >
        {illustrationName && (
          <Box alignItems="center">
            <Illustration name={illustrationName} size={illustrationSize} />
          </Box>
        )}
        {!!mediaUrl && (
          <Picture
            source={{ uri: mediaUrl }}
            height={undefined}
            borderRadius={popup.kuv_comp_popup_contentMedia_cornerRadius}
            style={{ aspectRatio: 16 / 9, maxHeight }}
          />
        )}
        {contents.map((section, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- texts may repeat, and keep their order
          <Box key={index} gap={popup.kuv_comp_popup_content_textGap}>
            {!!section.title && <SectionTitle>{section.title}</SectionTitle>}
            {[section.description ?? []].flat().map((paragraph, position) => (
              <Typography
                // oxlint-disable-next-line react/no-array-index-key
                key={position}
                variant="body_md_regular"
                colorKey="kuv_sem_color_onSurface_secondary"
              >
                {paragraph}
              </Typography>
            ))}
            {!!section.link && <Typography variant="body_md_regular">{section.link}</Typography>}
            {section.checkbox && (
              <Checkbox
                label={section.checkbox.label}
                isSelected={isTicked(section, index)}
                onPress={(isSelected) => tick(section, index, isSelected)}
                errorMessage={hasTried && isMissing(section, index) ? section.checkbox.errorMessage : undefined}
              />
            )}
          </Box>
        ))}
      </PopupCard>
    </CustomModal>
  );
}
