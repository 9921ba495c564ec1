import { encoded } from '@/config/apiUrl';

import { expertAnswer, expertsPage } from './expertShapes';
import { getSO, required } from './soClient';

export const getExperts = async (page: number, category?: string) => ({
  data: expertsPage((await getSO('so/experts', { page, category: category || undefined })).data) ?? { doctors: [] },
});

export const getExpertById = async (doctorId: string | number) => ({
  data: required(expertAnswer((await getSO(`so/experts/${encoded(doctorId)}`)).data)),
});
