import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';
import { list, orElse, record, type Shaped, text } from '@/core/shape';
import { faq } from '@/shared/account/FAQAccordioun';

import { contactSupport } from '../contact/shape';

const questionGroup = record({ title: orElse(text, ''), questions: orElse(list(faq), []) });
export type IQuestionGroup = Shaped<typeof questionGroup>;

export const faqPage = record({ faqQuestions: list(questionGroup), contactSupport });

async function fetchFaqPage(): Promise<Shaped<typeof faqPage>> {
  try {
    const { isError, message, data } = await fetchResource(API_URL.FAQ_PAGE_DATA);
    const page = faqPage(data);
    if (isError || !page) throw new Error(message || 'The answer holds no FAQ page');
    return page;
  } catch (error) {
    logError(error);
    throw error;
  }
}

/** Asked anew at each visit. */
export const useFaqPageData = () =>
  useQuery({ queryKey: ['faq-page'], queryFn: fetchFaqPage, staleTime: 0, gcTime: 0 });
