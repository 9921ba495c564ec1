export { CategoryTab as default } from './CategoryTab';
