/** All shared utilities. What the first screens need is better taken from its own file: this one loads everything. */
export * from './buildUrl';
export * from './clientMaster';
export * from './colours';
export * from './device';
export * from './finance';
export * from './getPortfolioText';
export * from './knowledgeCentre';
export * from './numbers';
export * from './socialItems';
export * from './socialShare';
export * from './status';
export * from './tables';
export * from './texts';
export * from './uuid';
export * from './ValueResearchInfoData';
export { GlobalFunctions as default } from './GlobalFunctions';
