import { useState } from 'react';
import { Image } from 'react-native';
import type { PopupSection, PopupStandardProps } from '../../model/PopupStandardProps';
import { Box } from '../Box';
import { ButtonGroup } from '../button/ButtonGroup';
import { useDesignSystem } from '../DesignSystemProvider';
import { Illustration } from '../icon/Illustration';
import { Checkbox } from '../input/Checkbox';
import { Typography } from '../Typography';
import { CustomModal } from './CustomModal';
import { PopupCard } from './PopupCard';

const isChecked = ({ checkbox }: PopupSection) => !!checkbox?.isSelected;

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
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { popup } = componentTkn;
  // Callers describe the dialog once, so it keeps itself what has been ticked since.
  const [checked, setChecked] = useState(() => contents.map(isChecked));
  const [hasTried, setHasTried] = useState(false);

  const isMissing = (section: PopupSection, index: number) => !!section.checkbox?.required && !checked[index];
  const confirm = () => (contents.some(isMissing) ? setHasTried(true) : primaryButton?.onPress());

  const tick = (index: number, isSelected: boolean) => {
    setChecked(checked.with(index, isSelected));
    contents[index]?.checkbox?.onPress(isSelected);
  };

  return (
    <CustomModal isVisible={isVisible} onClose={onCloseHandler} accessibilityLabel={contents[0]?.title}>
      <PopupCard
        onClose={onCloseHandler}
        footer={
          <ButtonGroup
            buttonPrimary={primaryButton && { ...primaryButton, onPress: confirm }}
            buttonSecondary={secondaryButton}
            buttonGhost={ghostButton}
          />
        }
      >
        {illustrationName && (
          <Box alignItems="center">
            <Illustration name={illustrationName} size="lg" />
          </Box>
        )}
        {!!mediaUrl && (
          <Image
            source={{ uri: mediaUrl }}
            resizeMode="cover"
            style={{ width: '100%', aspectRatio: 16 / 9, borderRadius: popup.kuv_comp_popup_contentMedia_cornerRadius }}
          />
        )}
        {contents.map((section, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- texts may repeat, and keep their order
          <Box key={index} gap={popup.kuv_comp_popup_content_textGap}>
            {!!section.title && (
              <Typography variant="title_sm" headingLevel={2}>
                {section.title}
              </Typography>
            )}
            {[section.description ?? []].flat().map((paragraph, position) => (
              <Typography
                // oxlint-disable-next-line react/no-array-index-key
                key={position}
                variant="body_md_regular"
                color={semanticTkn.colors.kuv_sem_color_onSurface_secondary}
              >
                {paragraph}
              </Typography>
            ))}
            {!!section.link && <Typography variant="body_md_regular">{section.link}</Typography>}
            {section.checkbox && (
              <Checkbox
                label={section.checkbox.label}
                isSelected={checked[index]}
                onPress={(isSelected) => tick(index, isSelected)}
                errorMessage={hasTried && isMissing(section, index) ? section.checkbox.errorMessage : undefined}
              />
            )}
          </Box>
        ))}
      </PopupCard>
    </CustomModal>
  );
}
