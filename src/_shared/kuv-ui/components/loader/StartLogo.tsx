import { useEffect, useState } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { Logo } from '@/generated/icons/logo';

const LogoAnimation = lazyPart(
  'LogoAnimation',
  async () => (await import('../animation/LogoAnimation')).LogoAnimation,
  Logo,
);

/** Most starts take less time, so the animation's code isn't loaded before. */
const QUICK_MS = 800;

/** The logo. Its animation starts if the start takes longer. */
export function StartLogo() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), QUICK_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSlow ? <LogoAnimation /> : <Logo />;
}
