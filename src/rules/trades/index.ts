export * from './announcement';
export * from './budget_transfers';
export * from './expiry';
export { getOwnerName } from './owner_name';
export * from './pick_texts';
export * from './review';
export * from './selection';
export * from './transactions';
