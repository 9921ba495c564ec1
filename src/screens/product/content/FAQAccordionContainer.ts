import { orElse, record, text } from '@/core/shape';
import { FAQAccordioun } from '@/shared/account/FAQAccordioun';
import { behindShape } from '@/widgets/runtime';

/** The questions are the page's; the entry has their title. */
export const FAQAccordionContainer = behindShape(record({ title: orElse(text, '') }), FAQAccordioun);
