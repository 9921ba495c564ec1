export { ReviewAndQnaAuthor as default } from './ReviewAndQnaAuthor';
