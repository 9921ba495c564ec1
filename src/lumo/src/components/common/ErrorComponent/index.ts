export { ErrorComponent, type IErrorComponentProps } from './ErrorComponent';
