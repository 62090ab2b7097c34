export * from './budget_transfers';
export { getOwnerName } from './owner_name';
export * from './pick_texts';
export * from './review';
export * from './transactions';
export * from './announcement';
export * from './expiry';
export * from './selection';
