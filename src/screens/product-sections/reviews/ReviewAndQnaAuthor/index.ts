export { type IReviewAndQnaAuthorProps, ReviewAndQnaAuthor as default } from './ReviewAndQnaAuthor';
