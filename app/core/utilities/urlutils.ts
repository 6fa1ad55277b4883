export * from '../backend/memberFiles';
export { getUserId } from '../backend/memberId';
export * from '../backend/urls';
