/*
 * Puts a `LoaderOverlay` beside a page while `loading` is true. The page stays mounted, so its
 * state outlasts the loading. The overlay comes first in the tree and relies on its `zIndex` to
 * lie on top.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SafeAreaPage } from '../SafeAreaPage';
import { LoaderOverlay } from './LoaderOverlay';

interface ViewBackgroundLoaderProps {
  loading?: boolean;
  opacity?: boolean;
  /**
   * Goes to the page and not to the overlay.
   */
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A page that is covered while it loads. */
export const ViewBackgroundLoader = ({
  loading = false,
  opacity = false,
  wrapperStyle,
  children,
}: ViewBackgroundLoaderProps) => (
  <>
    {loading && <LoaderOverlay isLoading={loading} opacity={opacity} />}
    <SafeAreaPage wrapperStyle={wrapperStyle}>{children}</SafeAreaPage>
  </>
);
