/*
 * Lays out a dialog as a column: an optional row with the close button, the scrolling content and
 * an optional footer. The tokens cap the card's height, and when that is reached only the middle
 * part gives way, so the buttons stay in view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '../button/CloseButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';

interface PopupCardProps {
  /** Adds a close button. */
  onClose?: () => void;
  /** Fixed below the content, which scrolls if it's too long. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** The card of every dialog. */
export function PopupCard({ onClose, footer, children }: PopupCardProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { popup } = componentTkn;
  const padding = popup.kuv_comp_popup_content_padding;
  // The close row brings its own padding, so the content below it starts without any. The footer
  // has none at its top either, since the content's bottom padding already separates them.
  return (
    <View
      style={[
        styles.card,
        {
          maxHeight: popup.kuv_comp_popup_maxHeight,
          borderRadius: popup.kuv_comp_popup_cornerRadius,
          backgroundColor: semanticTkn.colors.kuv_sem_color_surface_containerLow,
        },
      ]}
    >
      {onClose && (
        <View style={[styles.close, { padding: popup.kuv_comp_popup_headerPadding }]}>
          <CloseButton onPress={onClose} />
        </View>
      )}
      <DSScrollView
        style={styles.content}
        contentContainerStyle={{ padding, paddingTop: onClose ? 0 : padding, gap: padding }}
        alwaysBounceVertical={false}
      >
        {children}
      </DSScrollView>
      {footer && <View style={{ padding, paddingTop: 0 }}>{footer}</View>}
    </View>
  );
}

/**
 * `flexGrow: 0` keeps a card with little content low, and `flexShrink: 1` makes long content
 * scroll instead of pushing the footer out.
 */
const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 480, flexShrink: 1, overflow: 'hidden', marginVertical: 24 },
  close: { flexDirection: 'row', justifyContent: 'flex-end' },
  content: { flexGrow: 0, flexShrink: 1 },
});
