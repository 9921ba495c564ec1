export { MaximizeIcon as default } from './MaximizeIcon';
