export { DownArrow as default } from './DownArrow';
