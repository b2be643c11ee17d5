/*
 * Renders the promo of the code scanner, or nothing if `useHomeWithoutPromo` says no, and hands it
 * the setters from `usePromo`.
 */
import { useHomeWithoutPromo } from '../promotions/components/useHomeWithoutPromo';
import { usePromo } from '../promotions/usePromo';
import { ScanCodePromo } from './components/ScanCodePromo';

export function ScanCodePromoScreen() {
  const { setPromoCode, setShowPromo } = usePromo();
  return useHomeWithoutPromo() ? <ScanCodePromo setPromoCode={setPromoCode} setShowPromo={setShowPromo} /> : null;
}
