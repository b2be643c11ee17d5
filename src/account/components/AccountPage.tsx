/*
 * Lays out a scrolling column with an optional back button, picture, title and subtitle above the
 * page's own content, and optionally a panel of buttons fixed below it. The scroll view and the
 * panel are siblings inside a view that makes room for the keyboard, so the buttons stay reachable
 * while somebody types. Whichever of the two is lowest also keeps clear of the bottom inset.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { StickyBottomPanel } from '@/_shared/design-system/components/button/StickyBottomPanel';
import type { ButtonGroupProps } from '@/_shared/design-system/components/button/ButtonGroup';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';

/**
 * The title is the one required part. The column's gap of 24 separates the parts that are present,
 * so children need no outer margin of their own.
 */
interface AccountPageProps {
  title: string;
  subtitle?: string;
  /** Stands above the title. */
  picture?: ReactNode;
  /** The test id of the back button; without it there is none. */
  backTestID?: string;
  /** The action of the back button; by default it returns to the previous page. */
  onBack?: () => void;
  /** The buttons that stay at the foot while the page scrolls. */
  buttons?: ButtonGroupProps;
  /**
   * Reaches the scroll view itself, so that a page can scroll its content from outside.
   */
  scrollRef?: Ref<ComponentRef<typeof ScrollView>>;
  children?: ReactNode;
}

/** The frame of every page before the sign-in. */
export function AccountPage({
  title,
  subtitle,
  picture,
  backTestID,
  onBack = NavigationService.goBack,
  buttons,
  scrollRef,
  children,
}: AccountPageProps) {
  // The top inset goes to the whole page, the bottom one to the panel or, without buttons, to the
  // end of the scrolled content. With a bottom inset of 34 that is a padding of 50 in either case.
  // Adding it to both would leave a gap above the panel.
  const insets = useSafeAreaInsets();
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <KeyboardAvoidingView
      role="main"
      behavior="padding"
      style={[styles.page, { backgroundColor: colors.kuv_sem_color_surface_low, paddingTop: insets.top }]}
    >
      <DSScrollView
        ref={scrollRef}
        contentContainerStyle={[styles.scroll, !buttons && { paddingBottom: insets.bottom + 16 }]}
      >
        <View style={styles.column}>
          {backTestID && (
            <Box marginLeft={-12}>
              <IconButton
                testID={backTestID}
                iconMonochromeName="icon.common.arrow-back"
                color={colors.kuv_sem_color_onSurface_primary}
                accessibilityLabel={translate('CIAM.BACK')}
                onPress={onBack}
              />
            </Box>
          )}
          {picture}
          <Box gap={8}>
            <Typography variant="title_lg" headingLevel={1}>
              {title}
            </Typography>
            {subtitle && (
              <Typography variant="body_md_regular" color={colors.kuv_sem_color_onSurface_secondary}>
                {subtitle}
              </Typography>
            )}
          </Box>
          {children}
        </View>
      </DSScrollView>
      {buttons && (
        <View style={[styles.panel, { paddingBottom: insets.bottom + 16 }]}>
          <StickyBottomPanel {...buttons} />
        </View>
      )}
    </KeyboardAvoidingView>
  );
}

/**
 * The two widths belong together. The scroll view has its padding of 24 outside the column of 440,
 * whereas the panel has it inside its own width: 488 - 2 * 24 = 440. On a wide window the buttons
 * thus line up with the content; changing one width or padding means changing the other.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flexGrow: 1, padding: 24 },
  column: { width: '100%', maxWidth: 440, alignSelf: 'center', gap: 24, flexGrow: 1 },
  panel: { width: '100%', maxWidth: 488, alignSelf: 'center', paddingHorizontal: 24, paddingTop: 12 },
});
