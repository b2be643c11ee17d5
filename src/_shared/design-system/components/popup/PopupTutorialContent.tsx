/*
 * Leads through a list of steps, one at a time, with a dot for each when there are several. The
 * footer button moves `index` forward until the last step, where it closes the dialog as the close
 * button does. Both ways out go through `close`, which rewinds to the first step before it tells
 * the caller.
 */
import { useState } from 'react';
import type { PopupTutorialProps } from '../../model/PopupTutorialProps';
import { Box } from '../Box';
import { ActionButton } from '../button/ActionButton';
import { Illustration } from '../icon/Illustration';
import { SectionTitle } from '../SectionTitle';
import { Typography } from '../Typography';
import { CustomModal } from './CustomModal';
import { PopupCard } from './PopupCard';

export function PopupTutorialContent(props: PopupTutorialProps) {
  const { steps, nextLabel, finishLabel, onClose, isVisible = true } = props;
  const [index, setIndex] = useState(0);
  // Undefined when `steps` is empty or has become shorter than `index`. The dialog is then kept
  // hidden, and the optional chaining below lets it render without a step.
  const step = steps[index];
  // With three steps, indices 0 and 1 show `nextLabel` and index 2 shows `finishLabel`.
  const isLast = index >= steps.length - 1;
  const close = () => {
    setIndex(0);
    onClose();
  };

  // The dots use the titles as keys, so the titles of the steps must differ.
  return (
    <CustomModal isVisible={isVisible && !!step} onClose={close} accessibilityLabel={step?.title}>
      <PopupCard
        onClose={close}
        footer={
          <ActionButton
            label={isLast ? finishLabel : nextLabel}
            onPress={() => (isLast ? close() : setIndex(index + 1))}
            isFullWidth
          />
        }
      >
        {step?.illustrationName && (
          <Box alignItems="center">
            <Illustration name={step.illustrationName} size="lg" />
          </Box>
        )}
        <Box gap={4}>
          <SectionTitle textAlign="center">{step?.title}</SectionTitle>
          <Typography variant="body_md_regular" colorKey="kuv_sem_color_onSurface_secondary" textAlign="center">
            {step?.description}
          </Typography>
        </Box>
        {steps.length > 1 && (
          <Box flexDirection="row" justifyContent="center" gap={4}>
            {steps.map(({ title }, position) => (
              <Box
                key={title}
                width={position === index ? 16 : 8}
                height={8}
                borderRadius={8}
                backgroundColorKey={
                  position === index ? 'kuv_sem_color_indicator_primary' : 'kuv_sem_color_onSurface_muted'
                }
              />
            ))}
          </Box>
        )}
      </PopupCard>
    </CustomModal>
  );
}
