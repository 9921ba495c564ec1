export { type ITagProps, Tag as default } from './Tag';
