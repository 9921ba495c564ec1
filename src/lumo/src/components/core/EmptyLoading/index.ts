export { EmptyLoading as default } from './EmptyLoading';
