export { BlogCard as default } from './BlogCard';
