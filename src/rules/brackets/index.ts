export * from './college';
export * from './league_of_legends';
