export * from './budget_transfers';
export * from './pick_texts';
export * from './transactions';
