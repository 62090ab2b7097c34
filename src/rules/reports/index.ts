export { getWeeklyReportAwardsByRoster, getWeeklyReportHeaderFromKey } from './awards';
export { getResearchPanelParameters, type ResearchPanelParameters } from './research';
export type * from './weekly_report';
