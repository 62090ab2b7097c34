export { getWeeklyReportAwardsByRoster, getWeeklyReportHeaderFromKey } from './awards';
export type * from './lol_report';
export { getResearchPanelParameters, type ResearchPanelParameters } from './research';
export type * from './weekly_report';
