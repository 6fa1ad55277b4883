export * from '../dates/dateTexts';
export * from '../dates/months';
