export { ReelsTestimonial as default } from './ReelsTestimonial';
