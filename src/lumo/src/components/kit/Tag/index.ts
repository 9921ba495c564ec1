export { Tag, type ITagProps } from './Tag';
