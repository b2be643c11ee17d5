/*
 * Gathers the cards of the design system into one object, so that a screen imports a single name
 * and picks the card by its key. No card is changed or wrapped on the way.
 */
import { ApplianceNameCard } from './ApplianceNameCard';
import { ApplianceStatusCard } from './ApplianceStatusCard';
import { DashboardProgramCard } from './DashboardProgramCard';
import { EditorialCard } from './EditorialCard';
import { FeatureCard } from './FeatureCard';
import { HighlightCard } from './HighlightCard';
import { MaintenanceCard } from './MaintenanceCard';
import { ModeSummaryCard } from './ModeSummaryCard';
import { ProgramDetailCard } from './ProgramDetailCard';
import { ProgressCard } from './ProgressCard';
import { PromoCard } from './PromoCard';
import { WidgetCard } from './WidgetCard';

/**
 * The keys are what callers write, as in Cards.Feature or Cards.PromoCard. Renaming one breaks
 * those callers, even though the component behind it stays the same.
 */
export const Cards = {
  Feature: FeatureCard,
  Highlight: HighlightCard,
  Editorial: EditorialCard,
  ModeSummary: ModeSummaryCard,
  ProgramDetail: ProgramDetailCard,
  ApplianceName: ApplianceNameCard,
  DashboardProgram: DashboardProgramCard,
  MaintenanceCard,
  WidgetCard,
  Progress: ProgressCard,
  PromoCard,
  ApplianceStatus: ApplianceStatusCard,
};
