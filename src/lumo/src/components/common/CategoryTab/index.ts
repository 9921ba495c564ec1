export { CategoryTab as default, type ICategoryTabProps } from './CategoryTab';
