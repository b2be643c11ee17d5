import logo from '@/generated/animations/logo.json';
import { Logo } from '@/generated/icons/logo';
import { OwnAnimation } from './OwnAnimation';
import type { AnimationData } from './model/AnimationData';

/** The logo, whose light looks for the appliances. */
export const LogoAnimation = () => (
  <OwnAnimation autoPlay loop source={logo as AnimationData} still={<Logo />} style={{ width: 142, height: 64 }} />
);
