export * from './period_labels';
