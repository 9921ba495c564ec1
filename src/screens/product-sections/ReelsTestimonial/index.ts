export { type IReelsTestimonialProps, ReelsTestimonial as default } from './ReelsTestimonial';
