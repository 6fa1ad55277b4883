export { PrimaryText } from './PrimaryText';
export { ScriptText } from './ScriptText';
export { SecondaryText } from './SecondaryText';
