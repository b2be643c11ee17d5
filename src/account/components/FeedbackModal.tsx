import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { IllustrationName } from '@/media/icons/model/illustrations';

interface FeedbackModalProps {
  /** "brand" for a success, "error" for a failure. */
  modalType: 'brand' | 'error';
  illustrationName: IllustrationName;
  title: string;
  description?: string;
  primaryButton: ButtonRecord;
  secondaryButton?: ButtonRecord;
  onClose: () => void;
}

/** Tells over the whole screen how something has ended. */
export function FeedbackModal({
  modalType,
  illustrationName,
  title,
  description,
  primaryButton,
  secondaryButton,
  onClose,
}: FeedbackModalProps) {
  const insets = useSafeAreaInsets();
  const { colors } = useDesignSystem().semanticTkn;
  const tint =
    modalType === 'error' ? colors.kuv_sem_color_state_errorContainer : colors.kuv_sem_color_indicator_tertiary;
  return (
    <Modal animationType="slide" onRequestClose={onClose}>
      <View
        style={[
          styles.page,
          {
            paddingTop: insets.top + 8,
            paddingBottom: insets.bottom + 16,
            backgroundColor: colors.kuv_sem_color_surface_low,
            backgroundImage: `linear-gradient(${tint}, ${colors.kuv_sem_color_surface_low} 60%)`,
          },
        ]}
      >
        <Box alignSelf="flex-end" paddingHorizontal={8}>
          <IconButton
            iconMonochromeName="icon.common.close"
            accessibilityLabel={translate('CIAM.CLOSE')}
            onPress={onClose}
          />
        </Box>
        <Box flex={1} alignItems="center" justifyContent="center" gap={16} paddingHorizontal={24}>
          <Illustration name={illustrationName} size="xl" />
          <Typography variant="title_lg" headingLevel={1} textAlign="center">
            {title}
          </Typography>
          {description && (
            <Typography variant="body_md_regular" color={colors.kuv_sem_color_onSurface_secondary} textAlign="center">
              {description}
            </Typography>
          )}
        </Box>
        <Box width="100%" maxWidth={440} alignSelf="center" paddingHorizontal={24}>
          <ButtonGroup buttonPrimary={primaryButton} buttonSecondary={secondaryButton} />
        </Box>
      </View>
    </Modal>
  );
}

FeedbackModal.displayName = 'Modals.Feedback';

const styles = StyleSheet.create({ page: { flex: 1 } });
