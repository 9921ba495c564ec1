export { type ITestimonialsCardProps, TestimonialsCard as default } from './TestimonialsCard';
