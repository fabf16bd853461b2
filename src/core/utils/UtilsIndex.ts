/** The small utility objects that most screens use. */
export { Popup } from '../../theme/Popup';
export { Navigation } from '../navigation/Navigation';
export { GlobalFunctions } from './GlobalFunctions';
export { Permissions } from './Permissions';
export { Tools } from './Tools';
export { Validator } from './Validator';
