import { count, orElse, record, text } from '@/core/shape';

export const textBlock = record({ label: orElse(text, ''), numberOfLines: count });
