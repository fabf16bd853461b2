/** `CommonComponents`: the controls that most screens need. The others are imported from their own files. */
export { AlertComponent } from './AlertComponent';
export { Button } from './Button';
export { DatePicker } from './DatePicker';
export { EmptyList } from './EmptyList';
export { Loader } from './Loader';
export { Spinner } from './Spinner';
