export { type IDescriptionProps, Description as default } from './Description';
