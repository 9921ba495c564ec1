export { BlogCard as default, type IBlogCardProps } from './BlogCard';
